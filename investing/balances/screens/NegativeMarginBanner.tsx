import {
  Box,
  HighlightText,
  IconButton,
  TypographyBox,
  useAppTheme,
  useDialog,
  useInAppBrowserV2,
} from '@tolvar/common-kit';
import { Button, Link, type MessageBoxProps } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { MessageBox } from '../../components/kit/MessageBox';
import { LOCALES, t } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';
import type { BalanceBannerProps } from '../data/categories';
import { isSingleCurrency } from '../data/values';
import { useBalanceCurrenciesContextValues } from './BalanceCurrenciesProvider';
import { CloseMessageDialogContent } from './CloseMessageDialogContent';
import { NEGATIVE_MARGIN_TEST_ID } from './negativeMarginIds';
import { useAddFunds } from './useAddFunds';

const texts = LOCALES.screens.balances.banners.borrowingSDMargin;

/** Tells a client with a margin account that they borrow, and in which currency. */
export function NegativeMarginBanner(props: BalanceBannerProps) {
  const { currencyMode, negativeMargins } = props;
  if (!isSingleCurrency(currencyMode)) return <SeeDetails {...props} />;
  return negativeMargins[currencyMode] ? <Borrowing {...props} /> : null;
}

const Frame = ({
  testID,
  children,
  ...props
}: { testID: string; children: ReactNode } & MessageBoxProps) => (
  <Box testID={testID} mb={16}>
    <MessageBox type="info" verticalPaddingVariant="medium" {...props}>
      {children}
    </MessageBox>
  </Box>
);

function Borrowing({ currentAccountKey }: BalanceBannerProps) {
  const { openInAppBrowser, promptInAppBrowser } = useInAppBrowserV2();
  const onAddFunds = useAddFunds({
    path: 'Borrowing Money Banner',
    priorPath: 'Balances - Borrow Banner',
    accountKey: currentAccountKey,
  });
  const button = { size: 'small', variant: 'Secondary' } as const;
  return (
    <Frame
      testID={NEGATIVE_MARGIN_TEST_ID.HIDE_BANNER_CONFIRMATION_LEAR_MORE_CONTAINER}
      title={t(texts.title)}
    >
      <TypographyBox variant="BodyS">{t(texts.description)}</TypographyBox>
      <Box mt={12}>
        <Link
          textSize="small"
          onPress={() => openInAppBrowser(INVESTING_LINKS.supportOnSDMarginDebit)}
        >
          {t(LOCALES.common.learnMore)}
        </Link>
      </Box>
      {onAddFunds && (
        <Box mt={12} width={110}>
          <Button
            {...button}
            title={t(texts.add)}
            onPress={onAddFunds}
            testID={NEGATIVE_MARGIN_TEST_ID.ADD_FUNDS}
          />
        </Box>
      )}
      <Box mt={12} width={140}>
        <Button
          {...button}
          title={t(texts.exchange)}
          onPress={() => promptInAppBrowser(INVESTING_LINKS.exchangeFundsUrl)}
          testID={NEGATIVE_MARGIN_TEST_ID.EXCHANGE}
        />
      </Box>
    </Frame>
  );
}

function SeeDetails({ negativeMargins }: BalanceBannerProps) {
  const { colors } = useAppTheme();
  const { setSelectedCurrencyMode } = useBalanceCurrenciesContextValues();
  const { onOpenDialogContainer, closeDialog } = useDialog();
  const hasBoth = negativeMargins.CAD && negativeMargins.USD;

  return (
    <Frame testID={NEGATIVE_MARGIN_TEST_ID.HIDE_BANNER_CONFIRMATION_CONTAINER}>
      <Box flexDirection="row">
        <Box flex={1}>
          {Object.entries(negativeMargins).map(([currency, isNegative], index) => {
            if (!isNegative) return null;
            const funds = t(texts.funds, { currency });
            const seeDetails = t(texts.seeDetails);
            return (
              <HighlightText
                key={currency}
                variant="BodyS"
                mt={hasBoth && index > 0 ? 16 : 0}
                testID={`${NEGATIVE_MARGIN_TEST_ID.SEE_DETAILS}-${index}`}
                highlightConfig={[
                  { text: funds, props: { variant: 'Cta2', color: colors.grey.lvl7 } },
                  {
                    text: seeDetails,
                    props: { onPress: () => setSelectedCurrencyMode(currency) },
                  },
                ]}
              >
                {`${t(texts.titleByCurrency, { funds })} ${seeDetails}`}
              </HighlightText>
            );
          })}
        </Box>
        <Box mt={-8} mr={-12}>
          <IconButton
            iconName="clear"
            testID={NEGATIVE_MARGIN_TEST_ID.CLOSE}
            onPress={() =>
              onOpenDialogContainer({
                testID: NEGATIVE_MARGIN_TEST_ID.HIDE_BANNER_CONFIRMATION,
                body: <CloseMessageDialogContent closeDialog={closeDialog} />,
              })
            }
          />
        </Box>
      </Box>
    </Frame>
  );
}
