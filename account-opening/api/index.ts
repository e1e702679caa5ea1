export {
  deleteAccountApplicationById,
  getAccountApplicationById,
  getAccountApplicationESignature,
  getAccountESignature,
  getAccounts,
  getIsIdentityVerificationRequired,
  getPendingApplications,
  getSorvAccountApplications,
  isGone,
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
  getPrivacyAgreement,
  getProfileConsents,
  postPrivacyAgreementAcceptance,
  postProfileConsents,
} from './consents';
export {
  getTCPFormPdf,
  getUploadedDocumentsList,
  type UploadedDocument,
  uploadDocument,
} from './documents';
export { REST_ENDPOINTS } from './endpoints';
export { checkOfferCode, putOfferCodeById } from './offerCodes';
export {
  getAccountBalances,
  getAccountMinimumFunding,
  getAccountVerificationStatus,
  getApplicationVerificationStatus,
  getRequirements,
  getUploadedDocumentCount,
  type Participant,
  type RequirementDocument,
  type UploadedDocumentCount,
  type UploadedFile,
} from './pendingAccounts';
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
  PORTFOLIO_PREVIEW_REQUEST_TIMEOUT,
  postOaaPortfolioQuestionnaire,
  postOaaQuestionnaireComplete,
  putImaSignStatus,
  putOaaPortfolioQuestionnaire,
  slowBackendWorkaroundForPortfolioServices,
  updatePortfolioQuestionnaireToAccepted,
} from './questionnaires';
export type {
  AccountApplication,
  ApplicationAvailableValues,
  ApplicationReply,
  BrokerageAccount,
  ConsentRecord,
  OaaConflictRule,
  OaaQuestion,
  OfferCodeInformation,
} from './replies';
export {
  getStaggeredRolloutFeature,
  isQuebecUser,
} from './surroundings';
