import type { ViewStyle } from 'react-native';
import type { FdsColors } from '../../theme/lightColors';
import type { FernlightTheme } from '../../theme/types';
import type { SpinnerColor } from '../spinner/spinnerLook';

export type ButtonVariant =
  'Primary' | 'Secondary' | 'Danger' | 'TextPrimary' | 'TextSecondary' | 'TextDanger';
export type ButtonSize = 'medium' | 'small';
export type ButtonWidth = 'fullWidth' | 'padding' | 'multiline';

type Color = keyof FdsColors | 'transparent';
type Colors = { background: Color; text: Color; spinner: SpinnerColor };

const COLORS: Record<
  ButtonVariant,
  { enabled: Colors; disabled: Colors; pressedBackground: Color }
> = {
  Primary: {
    enabled: { background: 'primary500', text: 'primaryContrast500', spinner: 'white' },
    disabled: { background: 'primary200', text: 'primaryContrast500', spinner: 'white' },
    pressedBackground: 'primary600',
  },
  Secondary: {
    enabled: { background: 'transparent', text: 'secondaryContrast400', spinner: 'black' },
    disabled: { background: 'transparent', text: 'secondary400', spinner: 'grey' },
    pressedBackground: 'secondary400',
  },
  Danger: {
    enabled: { background: 'danger400', text: 'dangerContrast400', spinner: 'white' },
    disabled: { background: 'danger200', text: 'dangerContrast400', spinner: 'white' },
    pressedBackground: 'danger500',
  },
  TextPrimary: {
    enabled: { background: 'transparent', text: 'primary500', spinner: 'green' },
    disabled: { background: 'transparent', text: 'primary200', spinner: 'grey' },
    pressedBackground: 'primary200',
  },
  TextSecondary: {
    enabled: { background: 'transparent', text: 'secondary700', spinner: 'black' },
    disabled: { background: 'transparent', text: 'secondary400', spinner: 'grey' },
    pressedBackground: 'secondary400',
  },
  TextDanger: {
    enabled: { background: 'transparent', text: 'danger500', spinner: 'red' },
    disabled: { background: 'transparent', text: 'danger200', spinner: 'grey' },
    pressedBackground: 'danger200',
  },
};

const getColors = (variant: ButtonVariant, isDisabled?: boolean) =>
  COLORS[variant][isDisabled ? 'disabled' : 'enabled'];

const resolve = ({ fdsColors }: FernlightTheme, color: Color) =>
  color === 'transparent' ? color : fdsColors[color];

type TextColorOf = { buttonType: ButtonVariant; theme: FernlightTheme; isDisabled?: boolean };

export const getTextColor = ({ buttonType, theme, isDisabled }: TextColorOf) =>
  resolve(theme, getColors(buttonType, isDisabled).text);

export const getSpinnerColor = (variant: ButtonVariant, isDisabled?: boolean) =>
  getColors(variant, isDisabled).spinner;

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
  const { background } = getColors(variant, isDisabled);
  return {
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: surface.borderRadius.xl,
    backgroundColor: resolve(theme, isPressed ? COLORS[variant].pressedBackground : background),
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
  if (widthSize === 'fullWidth') return { width: '100%' };
  const asWideAsContent: ViewStyle = { width: 'fit-content', maxWidth: '100%' };
  const sides = (besideText: number, besideIcon: number): ViewStyle => ({
    ...asWideAsContent,
    paddingLeft: iconSide === 'left' ? besideIcon : besideText,
    paddingRight: iconSide === 'right' ? besideIcon : besideText,
  });

  if (widthSize === 'multiline') {
    return size === 'medium'
      ? { ...sides(sizes.s, sizes.xxs), paddingVertical: sizes.nano }
      : { ...sides(sizes.xxs, sizes.micro), paddingVertical: sizes.quark };
  }
  if (variant.startsWith('Text')) return sides(sizes.micro, sizes.nano);
  return { ...asWideAsContent, paddingHorizontal: size === 'medium' ? sizes.s : sizes.xxs };
}
