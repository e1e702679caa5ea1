import { BottomSheetVisibility, Box, TypographyBox, useSafeBoxInsets } from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import type { Ref } from 'react';
import {
  OaaManualGaTrackingScreenName,
  useInvestingOaaAnalytic,
  useOutboundLink,
} from '../../analytics';
import { getCountKey } from '../../birth-date/ages';
import { LOCALES, t } from '../../locales/keys';
import { investingOaaConfig } from '../../model';
import { type DrawerHandle, useDrawer } from './useDrawer';

const UNDER_AGE_OF_MAJORITY_ID = {
  DRAWER: 'under-age-of-majority-drawer',
  BUTTON: 'under-age-of-majority-drawer-learn-more-button',
} as const;

const texts = LOCALES.userProfile.residentialAddress.drawer.underAgeOfMajority;

export type UnderAge = {
  ageOfMajority?: string;
  leftYears?: string;
  /** Or the country, outside Canada. */
  province: string;
};

export function UnderAgeOfMajority({ ref }: { ref?: Ref<DrawerHandle<UnderAge>> }) {
  const { bottom } = useSafeBoxInsets(24);
  const { openInAppBrowser } = useOutboundLink();
  const { onLogOaaScreenView } = useInvestingOaaAnalytic();
  const { content, onClosed } = useDrawer(ref, () =>
    onLogOaaScreenView(OaaManualGaTrackingScreenName.AddressDobConflict),
  );
  if (!content) return null;

  return (
    <BottomSheetVisibility
      isVisible
      onClosed={onClosed}
      headerTitle=""
      testID={UNDER_AGE_OF_MAJORITY_ID.DRAWER}
    >
      <Box px={24} pb={bottom} gap={16}>
        <TypographyBox variant="DisplayXS" accessibilityRole="header">
          {t(texts.title, content)}
        </TypographyBox>
        <TypographyBox mb={8}>
          {t(texts.description[getCountKey(Number(content.leftYears))], content)}
        </TypographyBox>
        <Button
          title={t(texts.cta)}
          accessibilityRole="link"
          onPress={() =>
            void openInAppBrowser(investingOaaConfig.learnMore, 'Go to learning center')
          }
          testID={UNDER_AGE_OF_MAJORITY_ID.BUTTON}
        />
      </Box>
    </BottomSheetVisibility>
  );
}
