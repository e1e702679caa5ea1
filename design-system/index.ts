export {
  Accordion,
  type AccordionProps,
  NestedAccordion,
  type NestedAccordionProps,
} from './components/accordion/Accordion';
export type { AccordionHandle } from './components/accordion/useAccordion';
export {
  AddressSearch,
  type AddressSearchHandle,
  type AddressSearchProps,
} from './components/address-search/AddressSearch';
export type { AddressRecord } from './components/address-search/types';
export {
  AdvancedDropDown,
  type AdvancedDropDownProps,
} from './components/advanced-drop-down/AdvancedDropDown';
export { AppBar, type AppBarProps } from './components/app-bar/AppBar';
export { Avatar, type AvatarProps } from './components/avatar/Avatar';
export {
  Badge,
  type BadgeProps,
  type BadgeType,
  type BadgeVariant,
} from './components/badge/Badge';
export { Banner, type BannerProps } from './components/banner/Banner';
export { Button, type ButtonProps } from './components/button/Button';
export { getSpinnerColor, getSpinnerSize, getTextColor } from './components/button/buttonLook';
export { Card, type CardProps } from './components/card/Card';
export { Carousel, type CarouselHandle, type CarouselProps } from './components/carousel/Carousel';
export {
  CarouselDots,
  type CarouselDotsHandle,
  type CarouselDotsProps,
} from './components/carousel/CarouselDots';
export { buttonOpacity, getButtonOpacity } from './components/checkbox/buttonOpacity';
export { Checkbox, type CheckboxProps } from './components/checkbox/Checkbox';
export {
  type CheckboxElement,
  CheckboxGroup,
  type CheckboxGroupProps,
} from './components/checkbox/CheckboxGroup';
export { CheckboxIcon } from './components/checkbox/CheckboxIcon';
export { CheckboxIndicator } from './components/checkbox/CheckboxIndicator';
export {
  CheckboxErrorMessage,
  RadioButtonErrorMessage,
} from './components/checkbox/ChoiceErrorMessage';
export { Chip, type ChipProps } from './components/chip/Chip';
export {
  CountryPicker,
  type CountryPickerHandle,
  type CountryPickerProps,
} from './components/country-picker/CountryPicker';
export {
  type Country,
  countries,
  countries as CountryCodes,
} from './components/country-picker/countries';
export { CurrencyInput, type CurrencyInputProps } from './components/currency-input/CurrencyInput';
export {
  CurrencyTextInput,
  type CurrencyTextInputProps,
  WithoutFormattingInput,
} from './components/currency-input/CurrencyTextInput';
export { useCurrencyInputProperties } from './components/currency-input/useCurrencyInputProperties';
export {
  DateOfBirthPickerGroupedField,
  type DateOfBirthPickerGroupedFieldProps,
} from './components/date-of-birth/DateOfBirthPickerGroupedField';
export type { DateOfBirthHandle } from './components/date-of-birth/useDateOfBirthGroupedFieldProperties';
export { DatePicker, type DatePickerProps } from './components/date-picker/DatePicker';
export { DatePickerYear, type DatePickerYearProps } from './components/date-picker/DatePickerYear';
export {
  DateRangePicker,
  type DateRangePickerProps,
} from './components/date-picker/DateRangePicker';
export {
  DatePickerInput,
  type DatePickerInputProps,
} from './components/date-picker-input/DatePickerInput';
export { Dialog, type DialogProps } from './components/dialog/Dialog';
export { DialogContainer, type DialogContainerProps } from './components/dialog/DialogContainer';
export { DialogFooter, type DialogFooterProps } from './components/dialog/DialogFooter';
export { DialogHeader, type DialogHeaderProps } from './components/dialog/DialogHeader';
export { Divider, type DividerProps, type DividerVariant } from './components/divider/Divider';
export {
  DrawerBackground,
  type DrawerBackgroundProps,
  DrawerFooter,
  type DrawerFooterProps,
  DrawerHandle,
} from './components/drawer/Drawer';
export {
  DropMenu,
  type DropMenuHandle,
  type DropMenuProps,
  POP_UP,
} from './components/drop-menu/DropMenu';
export { DropMenuContext, useDropMenuContext } from './components/drop-menu/DropMenuContext';
export {
  DropMenuOption,
  type DropMenuOptionRecord,
  DropMenuOptions,
} from './components/drop-menu/DropMenuOptions';
export { PopUpLayer } from './components/drop-menu/PopUpLayer';
export { closeMenus } from './components/drop-menu/PopUpMenu';
export { Dropdown, type DropdownProps } from './components/dropdown/Dropdown';
export { DropdownInput, type DropdownInputProps } from './components/dropdown/DropdownInput';
export type { DropdownOption } from './components/dropdown/DropdownOptions';
export { ExpandedCheckbox } from './components/expanded-option/ExpandedCheckbox';
export type { ExpandedOptionProps } from './components/expanded-option/ExpandedOption';
export { ExpandedRadioButton } from './components/expanded-option/ExpandedRadioButton';
export {
  BottomContent,
  type BottomContentProps,
  CounterText,
  type FieldError,
} from './components/form-field/BottomContent';
export { ErrorPlace, ErrorPlaceContext } from './components/form-field/ErrorPlace';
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
  GroupedInputField,
  type GroupedInputFieldProps,
} from './components/grouped-input/GroupedInputField';
export {
  getBasePlaceholderStyle,
  getBaseTextInputContainerStyle,
  getBaseTextInputStyle,
  getValueColor,
} from './components/input/baseStyles';
export { Input, type InputProps } from './components/input/Input';
export { useBaseInputProperties } from './components/input/useBaseInputProperties';
export {
  getPressedBackgroundColor,
  InteractiveIcon,
  type InteractiveIconProps,
} from './components/interactive-icon/InteractiveIcon';
export { Link, type LinkProps, UnsupportedLinkError } from './components/link/Link';
export {
  StackedListItem,
  type StackedListItemProps,
  StructuredListItem,
  type StructuredListItemProps,
} from './components/list-item/ListItems';
export { MaskedInput, type MaskedInputProps } from './components/masked-input/MaskedInput';
export { formatWithMask, type Mask, type MaskEntry } from './components/masked-input/mask';
export {
  MessageBox,
  MessageBoxDefault,
  type MessageBoxProps,
  MessageBoxType,
} from './components/message-box/MessageBox';
export { MessageBoxButtons } from './components/message-box/MessageBoxButtons';
export { Modal, type ModalProps } from './components/modal/Modal';
export { NavigationModal, type NavigationModalProps } from './components/modal/NavigationModal';
export { NumberInput, type NumberInputProps } from './components/number-input/NumberInput';
export {
  PhoneInput,
  type PhoneInputHandle,
  type PhoneInputProps,
} from './components/phone-input/PhoneInput';
export { Picker, type PickerHandle, type PickerProps } from './components/picker/Picker';
export { PickerDialog, type PickerDialogProps } from './components/picker-dialog/PickerDialog';
export type { PickerOption } from './components/picker-dialog/types';
export { ProgressBar, type ProgressBarProps } from './components/progress-bar/ProgressBar';
export {
  ProgressCircle,
  type ProgressCircleProps,
} from './components/progress-circle/ProgressCircle';
export { RadioButton, type RadioButtonProps } from './components/radio/RadioButton';
export { RadioIndicator, type RadioIndicatorProps } from './components/radio/RadioIndicator';
export { getRadioIndicatorColors, getRadioState } from './components/radio/radioLook';
export {
  FlatListWithCustomScrollBar,
  type FlatListWithCustomScrollBarProps,
} from './components/scroll-bar-list/FlatListWithCustomScrollBar';
export { HighlightedText, type HighlightedTextProps } from './components/search/HighlightedText';
export { Search, type SearchProps } from './components/search/Search';
export { SearchContent, type SearchContentProps } from './components/search/SearchContent';
export { SearchFooter } from './components/search/SearchFooter';
export { SearchHeader, type SearchHeaderProps } from './components/search/SearchHeader';
export { SimpleListItem, type SimpleListItemProps } from './components/search/SimpleListItem';
export { DropDown, type DropDownProps } from './components/select-field/DropDown';
export { Shadow, type ShadowProps } from './components/shadow/Shadow';
export { Skeleton, type SkeletonProps } from './components/skeleton/Skeleton';
export { SkeletonGroup, type SkeletonGroupProps } from './components/skeleton/SkeletonGroup';
export { SkeletonShapes, type SkeletonShapesProps } from './components/skeleton/SkeletonShapes';
export { Slider, type SliderProps } from './components/slider/Slider';
export { Spinner, type SpinnerProps } from './components/spinner/Spinner';
export { Stepper, type StepperProps } from './components/stepper/Stepper';
export type { StaticStepRecord, StepRecord, SubStepRecord } from './components/stepper/types';
export { Switcher, type SwitcherProps } from './components/switcher/Switcher';
export { type TabData, TabItem, type TabItemProps } from './components/tabs/TabItem';
export { type TabRendererProps, Tabs, type TabsProps } from './components/tabs/Tabs';
export { TextArea, type TextAreaProps } from './components/text-area/TextArea';
export { Toast, type ToastProps } from './components/toast/Toast';
export { Toggle, type ToggleProps } from './components/toggle/Toggle';
export { getTouchRole } from './components/touch-area/TouchArea';
export {
  WizardHeader,
  WizardHeaderDropMenuOptions,
  type WizardHeaderProps,
  type WizardMenuOption,
} from './components/wizard/WizardHeader';
export {
  WizardHeaderStepper,
  type WizardHeaderStepperProps,
} from './components/wizard/WizardHeaderStepper';
export { WizardPage, type WizardPageProps } from './components/wizard/WizardPage';
export { useWizardProvider, WizardProvider } from './components/wizard/WizardProvider';
export { defaultMonthNames, ICON_SIZE } from './constants';
export { fontSources } from './fonts';
export { COLUMN_WIDTH, ScreenWidthContext, useScreenWidth } from './hooks/screenWidth';
export { IS_SMALL_DEVICE, SMALL } from './hooks/smallDevice';
export { useArrowRotateAnimation } from './hooks/useArrowRotateAnimation';
export { useHintFadeAnimation } from './hooks/useHintFadeAnimation';
export { useScrollViewShadow } from './hooks/useScrollViewShadow';
export { Icon, type IconProps } from './icons/Icon';
export { getSpokenName } from './icons/spokenNames';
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
export { HighlightText, type HighlightTextProps } from './text/HighlightText';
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
