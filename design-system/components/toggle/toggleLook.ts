import type { FdsColors } from '../../theme/lightColors';

export type ToggleVariant = 'Standard' | 'Alternate' | 'Contained';

type PillState = { variant: ToggleVariant; isLeft: boolean; isDisabled: boolean };

export function getPillColors(colors: FdsColors, { variant, isLeft, isDisabled }: PillState) {
  if (isDisabled) {
    return {
      backgroundColor: variant === 'Contained' ? colors.body400 : 'transparent',
      borderColor: colors.body400,
    };
  }
  if (variant === 'Standard') {
    return { backgroundColor: 'transparent', borderColor: colors.primary400 };
  }
  if (variant === 'Alternate') {
    return { backgroundColor: colors.primary100, borderColor: colors.primary500 };
  }
  const color = isLeft ? colors.primary500 : colors.danger400;
  return { backgroundColor: color, borderColor: color };
}

type ButtonState = {
  variant: ToggleVariant;
  isRightButton: boolean;
  isSelected: boolean;
  isDisabled: boolean;
};

export function getPressedColor(colors: FdsColors, { variant, isRightButton }: ButtonState) {
  if (variant !== 'Contained') return colors.body400;
  return isRightButton ? colors.danger200 : colors.primary200;
}

export function getLabelColor(colors: FdsColors, { variant, isSelected, isDisabled }: ButtonState) {
  if (variant === 'Contained' && isSelected) return colors.primaryContrast500;
  return isDisabled ? colors.body400 : colors.bodyContrast400;
}
