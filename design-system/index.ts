export {
  Badge,
  type BadgeProps,
  type BadgeType,
  type BadgeVariant,
} from './components/badge/Badge';
export { Divider, type DividerProps, type DividerVariant } from './components/divider/Divider';
export {
  BottomContent,
  type BottomContentProps,
  CounterText,
  type FieldError,
} from './components/form-field/BottomContent';
export { FormField, type FormFieldProps } from './components/form-field/FormField';
export {
  ErrorIcon,
  ErrorText,
  getBaseErrorMessageMargin,
  getBaseErrorMessageStyle,
  getBaseHelpTextStyle,
  HelpText,
  Label,
} from './components/form-field/styles';
export {
  getBasePlaceholderStyle,
  getBaseTextInputContainerStyle,
  getBaseTextInputStyle,
  getValueColor,
} from './components/input/baseStyles';
export { Input, type InputProps } from './components/input/Input';
export { useBaseInputProperties } from './components/input/useBaseInputProperties';
export { Shadow, type ShadowProps } from './components/shadow/Shadow';
export { TouchArea, type TouchAreaProps } from './components/touch-area/TouchArea';
export { defaultMonthNames, ICON_SIZE } from './constants';
export { fontSources } from './fonts';
export { IS_SMALL_DEVICE, isSmallDevice, SMALL } from './hooks/smallDevice';
export { useArrowRotateAnimation, useArrowTurn } from './hooks/useArrowRotateAnimation';
export { useHintFadeAnimation } from './hooks/useHintFadeAnimation';
export { useKeyboardHeight } from './hooks/useKeyboardHeight';
export { usePressed } from './hooks/usePressed';
export { usePrevious } from './hooks/usePrevious';
export { createIcon } from './icons/createIcon';
export { Icon, type IconProps } from './icons/Icon';
export {
  getStaticTestIdProps,
  getTestId,
  getTestIdProps,
  kebabCase,
  type TestIdParts,
} from './test-ids/testIds';
export {
  getTestingIdProperties,
  type TestingIDs,
  type TestingProperties,
  useTestingIDs,
  useTestingIDsProperties,
} from './test-ids/testingIds';
export { splitByOccurrences, type TextPiece } from './text/splitByOccurrences';
export type { TextInputHandle, TextInputProps, TextProps } from './text/Text';
export {
  BodyL,
  BodyM,
  BodyS,
  Cta1,
  Cta2,
  DisplayL,
  DisplayM,
  DisplayS,
  DisplayXL,
  DisplayXS,
  Note,
  Overline,
  Subtitle,
  Typography,
  type TypographyProps,
  TypographyStyles,
  type TypographyVariant,
  TypographyVariants,
} from './text/Typography';
export { defaultColorTheme } from './theme/defaultColorTheme';
export {
  defaultContextValues,
  FernlightContext,
  initialContextValue,
  useFernlightProvider,
} from './theme/FernlightContext';
export {
  changeColorTheme,
  changeFdsColorTheme,
  FernlightProvider,
  type FernlightProviderProps,
} from './theme/FernlightProvider';
export type { FdsColors } from './theme/lightColors';
export type { Palette } from './theme/palette/light';
export { type StyleDefinition, styled } from './theme/styled';
export { sizes, surface, tokens, typography } from './theme/tokens';
export type {
  DrawingProps,
  FernlightContextValue,
  FernlightTheme,
  IconMap,
  TestingMapper,
  ThemeEntry,
} from './theme/types';
export { useThemeRegister } from './theme/useThemeRegister';
