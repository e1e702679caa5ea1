export { oaaApiClient, oaaApiClientWeb } from './api';
export { OaaApplicationStack } from './application';
export { DocumentsManagerStack } from './documents';
export {
  AccountProductType,
  ApplicationSourceType as SupportedApplicationSourceType,
  type ApplicationStateEvent,
  ApplicationStateTypes,
  ApplicationType as SupportedApplicationType,
  DocumentsManagerRoute,
  investingOaaRoutes,
  PortfolioQuestionnaireStateTypes,
  supportedApplicationSourceTypes,
  supportedApplicationTypes,
} from './model';
export { type DocumentsManagerRequest, PendingAccountView } from './pending-account';
export { PendingApplicationView } from './pending-application';
export { RetakePortfolioQuestionnaireStack } from './portfolio-questionnaire';
export { OaaFeatureToggleContext } from './toggles';
