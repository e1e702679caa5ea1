export {
  GenericErrorModal,
  SnackBar,
  SnackBarContext,
} from '@tolvar/common-kit/shell-widgets';
export { reloadWidgets } from '@tolvar/platform/widgets';
export { APPLICATION_LEVEL_GA_PARAMS, getInitialRouteParams } from './analytics/params';
export { getAmplitudeParamsToRoute, useAmplitude } from './analytics/productAnalytics';
export { useAppQualtrics, useQualtrics } from './analytics/surveys';
export { useAnalytics, useAnalyticsV2 } from './analytics/useAnalytics';
export { DeepLinking, triggerDeepLinkNavigation } from './deep-linking/DeepLinking';
export {
  ApiClientHolder,
  apiClient,
  apiClientWeb,
  ejectAuthInterceptor,
  HttpClient,
  HttpClientResponse,
  withHeadStart,
} from './http';
export {
  ApplicationState,
  EntryRoute,
  GACustomScreenNames,
  GAScreenNames,
  GlobalStacks,
  ParseResult,
  ProdRoute,
} from './model';
export { links } from './model/links';
export { DrawerMenu } from './navigation/DrawerMenu';
export {
  useBottomNavigation,
  useDrawerNavigation,
  useGoBackToDrawer,
  useMenuItemsNavigation,
  useNewAccountNavigation,
  useSettingsNavigation,
} from './navigation/hooks';
export {
  defaultModalGroupOptions,
  defaultModalOptions,
  defaultScreenOptions,
  defaultSettingsScreen,
  defaultVerticalModalOptions,
  fullScreenModalOptions,
  navigationStyles,
  navigatorDefaultScreenOptions,
} from './navigation/options';
export { useTheme } from './navigation/theme';
export { withProviders } from './navigation/withProviders';
export { PromotionalBanners } from './promotional-banners/PromotionalBanners';
export { usePromotionalBanners } from './promotional-banners/usePromotionalBanners';
export { EnterpriseAccountsManager } from './registries/enterpriseAccountsManager';
export { EventEmitter, Events } from './registries/events';
export { Listener, ListenersManager } from './registries/listeners';
export { OAAFinishedListener } from './registries/OAAFinishedListener';
export { PromotionalBannersManager } from './registries/promotionalBannersManager';
export { ContactType, RoutesManager } from './registries/routesManager';
export { AnalyticsManager, QualtricsManager } from './registries/screenLists';
export { ThemeManager } from './registries/themeManager';
export { TranslationsManager } from './registries/translationsManager';
export { type AnnouncementId, RemoteConfigManager } from './remote-config/defaults';
export { useRemoteConfig } from './remote-config/useRemoteConfig';
export { useApplicationContext } from './services/ApplicationProvider';
export { ConsentState } from './services/consents';
export {
  EnterpriseAccountsService,
  EnterpriseAccountsState,
  InMemoryEnterpriseAccountsService,
  ThrowEnterpriseAccountsService,
} from './services/enterpriseAccounts';
export {
  FeaturesState,
  StatusEnrollmentEnum as EnrollmentStatus,
  StatusEnum as RolloutStatus,
  TargetEnum as RolloutTarget,
} from './services/features';
export { useHomeIntro } from './services/homeIntro';
export { Listeners } from './services/Listeners';
export {
  ServiceContext,
  ServiceProvider,
  useEnterpriseAccountsService,
  useServiceContext,
} from './services/services';
export { useFileViewer, VIEWER_FOLDER } from './services/useFileViewer';
export { useStaggeredRolloutFeature } from './services/useStaggeredRolloutFeature';
export { getSession, onSignedOut } from './session/session';
export {
  disableCanadianExtendedHoursBanner,
  disableFractionalSharesAvailableBanner,
  disableFractionalSharesNotAvailableBanner,
  disableGtemBanner,
  selectCanadianExtendedHoursBannerEnabled,
  selectDisplayedAnnouncementId,
  selectEducationMode,
  selectFractionalSharesAvailableBannerEnabled,
  selectFractionalSharesNotAvailableBannerEnabled,
  selectGtemBannerEnabled,
  selectHoldingsPnL,
  selectMarginDetailsModalVisibility,
  selectOtcModalVisibility,
  setDisplayedAnnouncementId,
  toggleEducationMode,
  toggleHoldingsPnL,
  toggleMarginDetailsModalVisibility,
  toggleOtcModalVisibility,
} from './store/appPreferences';
export {
  hideMaintenanceWarning,
  selectFhsaFeatureEnabled,
  selectMaintenanceWarning,
  selectOaaFeatureEnabled,
  selectOaaOperationHoursConfig,
  selectRtqFeatureEnabled,
  selectSdCashFeatureEnabled,
  selectSorvFeatureEnabled,
  selectSorvManagementFeeConfig,
} from './store/maintenance';
export { ReduxManager } from './store/ReduxManager';
export { type ShellState, store } from './store/store';
export { Translation } from './translations/Translation';
