import {
  BottomSheet,
  type BottomSheetRef,
  Box,
  TypographyBox,
  useBottomSheet,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import type { Ref } from 'react';
import { LOCALES } from '../locales/keys';
import { useIATranslation } from '../locales/useIATranslation';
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
  const { t } = useIATranslation();
  const { bottom } = useSafeBoxInsets(16);
  const { onClose } = useBottomSheet();
  const texts = isFractionalSharesEligible ? available : notAvailable;
  return (
    <BottomSheet
      ref={ref}
      testID={FRACTIONAL_SHARES_DRAWER.DRAWER}
      headerLeft={
        <Box mr={4}>
          <FractionalBadge isFractionalSharesEligible={isFractionalSharesEligible} />
        </Box>
      }
      headerTitle={t(texts.title)}
      headerTitleVariant="Subtitle"
      headerTitlePosition="left"
      headerRight={<Box />}
    >
      <Box px={24} pb={bottom}>
        <TypographyBox variant="BodyM" mb={24} testID={FRACTIONAL_SHARES_DRAWER.DESCRIPTION}>
          {t(texts.description)}
        </TypographyBox>
        <Button
          title={t(cta)}
          onPress={() => onClose()}
          style={{ marginTop: 24 }}
          testID={FRACTIONAL_SHARES_DRAWER.BUTTON}
        />
      </Box>
    </BottomSheet>
  );
}
