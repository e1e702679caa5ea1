import { Box, TouchableBox, useAppTheme } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { LOCALES, t } from '../locales/keys';

export const BADGE_SIZE = 32;

export const FRACTIONAL_BADGE_ID = {
  BUTTON: 'fractional-badge-button',
  ICON: 'fractional-badge-icon',
} as const;

type FractionalBadgeProps = {
  isFractionalSharesEligible?: boolean;
  disabled?: boolean;
  onPress?: () => void;
};

/** Tells by its colour whether a security can be traded in parts of a share. */
export function FractionalBadge({
  isFractionalSharesEligible,
  disabled = false,
  onPress,
}: FractionalBadgeProps) {
  const { blue, yellow } = useAppTheme().colors;
  const { available, notAvailable } = LOCALES.quote.fractionalInfo;
  const color = isFractionalSharesEligible ? blue : yellow;
  return (
    <TouchableBox
      reachesOut
      disabled={disabled || !onPress}
      onPress={onPress}
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={t((isFractionalSharesEligible ? available : notAvailable).title)}
      testID={FRACTIONAL_BADGE_ID.BUTTON}
    >
      <Box
        width={BADGE_SIZE}
        height={BADGE_SIZE}
        borderRadius={BADGE_SIZE / 2}
        bg={color.lvl1}
        alignItems="center"
        justifyContent="center"
      >
        <Icon name="fractional" size={19} fill={color.lvl4} testID={FRACTIONAL_BADGE_ID.ICON} />
      </Box>
    </TouchableBox>
  );
}
