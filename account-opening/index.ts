export { oaaApiClient, oaaApiClientWeb } from './api';
export { OaaApplicationStack } from './application';
export { investingOaaLocales } from './locales';
export {
  AccountProductType,
  ApplicationSourceType as SupportedApplicationSourceType,
  type ApplicationStateEvent,
  ApplicationStateTypes,
  ApplicationType as SupportedApplicationType,
  investingOaaRoutes,
  oaaLocalesNamespace,
  PortfolioQuestionnaireStateTypes,
  supportedApplicationSourceTypes,
  supportedApplicationTypes,
} from './model';
export { OaaFeatureToggleContext } from './toggles';
