import type { ViewStyle } from 'react-native';
import type { FdsColors } from '../../theme/lightColors';
import type { FernlightTheme } from '../../theme/types';
import type { SpinnerColor } from '../spinner/spinnerLook';

export type ButtonVariant =
  'Primary' | 'Secondary' | 'Danger' | 'TextPrimary' | 'TextSecondary' | 'TextDanger';
export type ButtonSize = 'medium' | 'small';
export type ButtonWidth = 'fullWidth' | 'padding' | 'multiline';

type Color = keyof FdsColors | 'transparent';
/** Enabled, then disabled. */
type Pair<Value> = readonly [Value, Value];

const BACKGROUND: Record<ButtonVariant, Pair<Color>> = {
  Primary: ['primary500', 'primary200'],
  Secondary: ['transparent', 'transparent'],
  Danger: ['danger400', 'danger200'],
  TextPrimary: ['transparent', 'transparent'],
  TextSecondary: ['transparent', 'transparent'],
  TextDanger: ['transparent', 'transparent'],
};

const PRESSED: Record<ButtonVariant, Color> = {
  Primary: 'primary600',
  Secondary: 'secondary400',
  Danger: 'danger500',
  TextPrimary: 'primary200',
  TextSecondary: 'secondary400',
  TextDanger: 'danger200',
};

const TEXT: Record<ButtonVariant, Pair<Color>> = {
  Primary: ['primaryContrast500', 'primaryContrast500'],
  Secondary: ['secondaryContrast400', 'secondary400'],
  Danger: ['dangerContrast400', 'dangerContrast400'],
  TextPrimary: ['primary500', 'primary200'],
  TextSecondary: ['secondary700', 'secondary400'],
  TextDanger: ['danger500', 'danger200'],
};

const SPINNER: Record<ButtonVariant, Pair<SpinnerColor>> = {
  Primary: ['white', 'white'],
  Secondary: ['black', 'grey'],
  Danger: ['white', 'white'],
  TextPrimary: ['green', 'grey'],
  TextSecondary: ['black', 'grey'],
  TextDanger: ['red', 'grey'],
};

const resolve = ({ fdsColors }: FernlightTheme, color: Color) =>
  color === 'transparent' ? color : fdsColors[color];

type TextColorOf = { buttonType: ButtonVariant; theme: FernlightTheme; isDisabled?: boolean };

export const getTextColor = ({ buttonType, theme, isDisabled }: TextColorOf) =>
  resolve(theme, TEXT[buttonType][isDisabled ? 1 : 0]);

export const getSpinnerColor = (variant: ButtonVariant, isDisabled?: boolean) =>
  SPINNER[variant][isDisabled ? 1 : 0];

export const getSpinnerSize = ({ buttonSize }: { buttonSize: ButtonSize }) =>
  buttonSize === 'medium' ? 'small' : 'xSmall';

type ButtonLook = {
  variant: ButtonVariant;
  size: ButtonSize;
  widthSize: ButtonWidth;
  iconSide?: 'left' | 'right';
  isDisabled: boolean;
  isPressed: boolean;
};

export function getButtonStyle(theme: FernlightTheme, look: ButtonLook): ViewStyle {
  const { variant, size, widthSize, isDisabled, isPressed } = look;
  const { sizes, surface, fdsColors } = theme;
  const rest = resolve(theme, BACKGROUND[variant][isDisabled ? 1 : 0]);
  return {
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: surface.borderRadius.xl,
    backgroundColor: isPressed ? resolve(theme, PRESSED[variant]) : rest,
    ...(variant === 'Secondary' && {
      borderStyle: 'solid',
      borderWidth: surface.borderWidth.hairline,
      borderColor: isDisabled || isPressed ? fdsColors.secondary400 : fdsColors.secondary500,
    }),
    ...(widthSize !== 'multiline' && { height: size === 'medium' ? sizes.xl : sizes.m }),
    ...getSpacing(theme, look),
  };
}

function getSpacing({ sizes }: FernlightTheme, look: ButtonLook): ViewStyle {
  const { variant, size, widthSize, iconSide } = look;
  const own: ViewStyle = { width: 'fit-content', maxWidth: '100%' };
  const sides = (usual: number, besideIcon: number): ViewStyle => ({
    ...own,
    paddingLeft: iconSide === 'left' ? besideIcon : usual,
    paddingRight: iconSide === 'right' ? besideIcon : usual,
  });

  if (variant.startsWith('Text') && widthSize === 'padding') return sides(sizes.micro, sizes.nano);
  if (widthSize === 'multiline') {
    return size === 'medium'
      ? { ...sides(sizes.s, sizes.xxs), paddingVertical: sizes.nano }
      : { ...sides(sizes.xxs, sizes.micro), paddingVertical: sizes.quark };
  }
  if (widthSize === 'fullWidth') return { width: '100%' };
  return { ...own, paddingHorizontal: size === 'medium' ? sizes.s : sizes.xxs };
}
