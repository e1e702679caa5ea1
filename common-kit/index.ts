export { getStaticTestIdProps, getTestId, getTestIdProps, kebabCase } from '@tolvar/design-system';
export { callPhone as callPhoneNumber, isValidUrl, sendMail } from '@tolvar/platform/openers';
export { IS_ANDROID, IS_IOS } from '@tolvar/platform/os';
export { useDispatch as useAppDispatch } from 'react-redux';
export { affiliateParams, setAffiliateParams } from './analytics/affiliateParams';
export {
  InAppBrowserProvider,
  useInAppBrowser,
  useInAppBrowserV2,
} from './analytics/inAppBrowser';
export { crashlyticsReport, sendDDEvent } from './analytics/reports';
export { type AnalyticsParameters, useAnalytics, useAnalyticsV2 } from './analytics/useAnalytics';
export { useDatadog } from './analytics/useDatadog';
export { ApiVitalityGate } from './boxes/ApiVitalityGate';
export { Box, type BoxProps } from './boxes/Box';
export { getBoxStyles } from './boxes/boxStyles';
export { CardBaseBox } from './boxes/CardBaseBox';
export { ContentContainer } from './boxes/ContentContainer';
export { TouchableBox } from './boxes/TouchableBox';
export { TypographyBox, type TypographyBoxProps } from './boxes/TypographyBox';
export {
  currencyCode,
  SCROLL_EVENT_THROTTLE,
  SCROLL_EVENT_THROTTLE_SLOW,
  space,
} from './constants';
export {
  RadioButtonGroup,
  type RadioButtonGroupProps,
  type RadioOption,
  type RadioOptionMeta,
  SafeArea,
  ScrollView,
  useActionSheet,
} from './controls';
export {
  DATE_FORMAT,
  getBusinessDefinedTimezone,
  getContinentalFormat,
  getEventTimeET,
  getFullDate,
  getFullMonthName,
  getNowET,
  getShortDate,
  getTime,
  getUpdateTimeET,
  ISO_FORMAT,
  MAIN_TIMEZONE,
  momentET,
  NAME_FORMAT,
  TIME_FORMAT,
} from './dates';
export {
  DIALOG_PADDING_HORIZONTAL,
  DialogContainer,
  DialogFooter,
  DialogHeader,
  DialogModal,
  DialogProvider,
  prompt,
  useDialog,
} from './dialogs';
export {
  capitalize,
  convertHexToRGBA,
  escapeHtml,
  formatCardNumber,
  formatMoney,
  formatNumber,
  formatPhoneNumber,
  getEntriesArray,
  getFormatedPhoneNumber,
  isRecord,
  isUiElement,
  type MoneyOptions,
  removeElement,
  toAmount,
  toPercent,
} from './format';
export {
  isTinyWindowSize,
  LONG_ABSENCE,
  type PagedListDTO,
  runInTurn,
  useBackHandler,
  useBeforePaint,
  useComponentLayout,
  useConstCallback,
  useDelay,
  useFetch,
  useFetchFor,
  useFetchPagesFor,
  useFetchV2,
  useIsInFront,
  useKeyboard,
  useLastError,
  useLater,
  useLoadMore,
  useModalScreen,
  useMount,
  useOnReturn,
  useOpenAfterKeyboard,
  useQueue,
  useSafeBoxInsets,
  useThrottled,
  useTimer,
  useTinyWindowSize,
  useUpdateEffect,
} from './hooks';
export {
  Freeze,
  type HighlightEntry,
  HighlightText,
  LoadFailure,
  LoadingView,
  loadAhead,
  onceLoaded,
  onFirstUse,
  ProgressLoading,
  type ProgressLoadingProps,
  SpinnerBox,
} from './loading';
export {
  belowStatusBar,
  IconButton,
  type IconButtonProps,
  ModalContainer,
  ModalFooter,
  ModalHeader,
  ModalScrollScreen,
  ModalSectionListScreen,
  ModalSpacing,
  NAVIGATION_MODAL_TOP_OFFSET,
  NavigationHeader,
  PreventNavigationBackAction,
} from './modal';
export {
  canReach,
  closeRoute,
  getRouteName,
  navigate,
  navigationRef,
  returnTo,
  typeRoutes,
  useRootNavigation,
  useScreenNavigation,
} from './navigation';
export { createQueue, useSingleRun } from './queue';
export {
  getEmitter,
  RefreshControl,
  RefreshControlView,
  refreshEvents,
  useCatchUp,
  useRefreshListener,
  useRefreshMaster,
} from './refresh';
export {
  AnimatedShadowFlatList,
  AnimatedShadowScrollView,
  AnimatedShadowSectionList,
  ShadowBox,
  ShadowBoxType,
  useReachedEnd,
  useShadowBox,
  useShadowController,
} from './scroll';
export {
  BOTTOM_SHEET_CONFIG,
  BottomSheet,
  BottomSheetBackdrop,
  BottomSheetBackground,
  BottomSheetHandle,
  BottomSheetList,
  BottomSheetListVisibility,
  BottomSheetModal,
  BottomSheetModalProvider,
  type BottomSheetRef,
  BottomSheetView,
  BottomSheetVisibility,
  createSheetContainer,
  INTERACTION_DEADLINE,
  InfoSheet,
  type InfoSheetProps,
  SheetHost,
  useBaseBottomSheet,
  useBottomSheet,
  useBottomSheetUI,
} from './sheets';
export { EncryptedStorage, StorageReadError } from './storage';
export {
  type AppTheme,
  AppThemeContextProvider,
  useAppTheme,
  useThemedStyles,
} from './theme/appTheme';
export { ColourThemeDrawer } from './theme/ColourThemeDrawer';
export {
  selectAppColorScheme,
  selectDeviceScheme,
  selectTheme,
  setDeviceScheme,
  setTheme,
  Theme,
  type ThemeState,
  themeReducer,
} from './theme/themeSlice';
export { ToastProvider, useCopyToClipboard, useToast } from './toast';
export { commonLocales } from './translation/commonLocales';
