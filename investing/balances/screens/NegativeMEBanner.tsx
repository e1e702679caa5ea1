import { Box, TypographyBox, useInAppBrowserV2 } from '@tolvar/common-kit';
import { Button, Link } from '@tolvar/design-system';
import { MessageBox } from '../../components/kit/MessageBox';
import { LOCALES, t } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';
import type { BalanceBannerProps } from '../data/categories';
import { useAddFunds } from './useAddFunds';

export const NEGATIVE_ME_TEST_ID = {
  CONTAINER: 'negative-me-container',
  ADD_FUNDS: 'negative-me-add-funds',
} as const;

const texts = LOCALES.screens.balances.banners.negativeME;

/** Cash below zero in an account that can't borrow. */
export function NegativeMEBanner({ currentAccountKey }: BalanceBannerProps) {
  const { openInAppBrowser } = useInAppBrowserV2();
  const onAddFunds = useAddFunds({
    path: 'Borrowing Money Banner',
    priorPath: 'Balances - Negative Banner',
    accountKey: currentAccountKey,
  });
  return (
    <Box testID={NEGATIVE_ME_TEST_ID.CONTAINER} mt={4} mb={16}>
      <MessageBox type="warning" title={t(texts.title)}>
        <TypographyBox variant="BodyS">{t(texts.description)}</TypographyBox>
        <Box mt={8}>
          <Link textSize="small" onPress={() => openInAppBrowser(INVESTING_LINKS.supportOnDebit)}>
            {t(LOCALES.common.learnMore)}
          </Link>
        </Box>
        {onAddFunds && (
          <Box mt={12} width={110}>
            <Button
              size="small"
              variant="Secondary"
              title={t(texts.cta)}
              onPress={onAddFunds}
              testID={NEGATIVE_ME_TEST_ID.ADD_FUNDS}
            />
          </Box>
        )}
      </MessageBox>
    </Box>
  );
}
