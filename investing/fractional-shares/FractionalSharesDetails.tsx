import { type BottomSheetRef, Box, TypographyBox } from '@tolvar/common-kit';
import type { Ref } from 'react';
import { DetailsSheet } from '../disclosure/DetailsSheet';
import { LOCALES, t } from '../locales/keys';
import { FractionalBadge } from './FractionalBadge';

export const FRACTIONAL_SHARES_DRAWER = {
  DRAWER: 'fractional-shares-drawer',
  DESCRIPTION: 'fractional-shares-drawer-description',
  BUTTON: 'fractional-shares-drawer-button',
} as const;

const { available, notAvailable, cta } = LOCALES.quote.fractionalInfo;

type Props = { ref?: Ref<BottomSheetRef>; isFractionalSharesEligible?: boolean };

/** Says whether a security can be traded in parts of a share. */
export function FractionalSharesDetails({ ref, isFractionalSharesEligible }: Props) {
  const texts = isFractionalSharesEligible ? available : notAvailable;
  return (
    <DetailsSheet
      ref={ref}
      title={t(texts.title)}
      headerLeft={
        <Box mr={4}>
          <FractionalBadge isFractionalSharesEligible={isFractionalSharesEligible} />
        </Box>
      }
      headerRight={<Box />}
      buttonTitle={t(cta)}
      testIDs={FRACTIONAL_SHARES_DRAWER}
    >
      <TypographyBox variant="BodyM" mb={48} testID={FRACTIONAL_SHARES_DRAWER.DESCRIPTION}>
        {t(texts.description)}
      </TypographyBox>
    </DetailsSheet>
  );
}
