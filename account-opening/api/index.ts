export {
  type AccountApplication,
  type AccountsAndApplicationsRecord,
  type ApplicationAvailableValues,
  type ApplicationReply,
  type BrokerageAccount,
  deleteAccountApplicationById,
  getAccountApplicationById,
  getAccountApplicationESignature,
  getAccountESignature,
  getAccounts,
  getIsIdentityVerificationRequired,
  getSorvAccountApplications,
  isSorvAccountApplication,
  postAccountApplicationCreate,
  postAccountApplicationSubmit,
  postAccountESignatureURL,
  postApplicationESignatureURL,
  updateAccountApplicationById,
} from './applications';
export {
  oaaApiClient,
  oaaApiClientWeb,
} from './clients';
export {
  type ConsentRecord,
  getPrivacyAgreement,
  getProfileConsents,
  type PrivacyAgreementAcceptance,
  type PrivacyAgreementSubject,
  postPrivacyAgreementAcceptance,
  postProfileConsents,
} from './consents';
export { REST_ENDPOINTS } from './endpoints';
export {
  checkOfferCode,
  type OfferCodeAttachment,
  type OfferCodeInformation,
  putOfferCodeById,
} from './offerCodes';
export {
  deleteOaaQuestionnaire,
  getImaSignUrl,
  getOaaPortfolioPerformanceByRiskLevel,
  getOaaPortfolioQuestionnaire,
  getOaaPortfolioQuestionnaireStatus,
  getOaaQuestionnairePreview,
  getOaaQuestionnaireSurveysConflictRules,
  getPortfolioRiskLevel,
  type OaaAnswer,
  type OaaConflictRule,
  type OaaPortfolio,
  type OaaPortfolioPerformance,
  type OaaQuestion,
  PORTFOLIO_PREVIEW_REQUEST_TIMEOUT,
  postOaaPortfolioQuestionnaire,
  postOaaQuestionnaireComplete,
  putImaSignStatus,
  putOaaPortfolioQuestionnaire,
  slowBackendWorkaroundForPortfolioServices,
  updatePortfolioQuestionnaireToAccepted,
} from './questionnaires';
export {
  getStaggeredRolloutFeature,
  isQuebecUser,
  type StaggeredRolloutReply,
} from './surroundings';
