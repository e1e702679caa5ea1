export {
  chooseEventInputByAgreement,
  formatAccountTypeName,
  formatAgreementsName,
  formatHoldingOptions,
  formatInvestmentKnowledgeOptions,
  formatInvestmentObjectiveOptions,
  formatInvestmentScenariosOptions,
  formatInvestmentTimeOptions,
  formatPortfolioTypeOptions,
  formatPQPurpose,
  formatProductTypeName,
  formatPurposeOfAccount,
  formatValueRange,
  formatVolatilityReactionOptions,
} from './formatters';
export {
  Category,
  OAA_LEVEL_GA_PARAMS,
  PromoCodeErrorName,
  UsagePurposeValues,
} from './parameters';
export {
  AGE_RANGES,
  ANNUAL_INCOME_RANGES,
  agreementEventAcceptedMap,
  agreementEventReviewedMap,
  DEPENDENTS_RANGE,
  EventProperties,
  FIXED_NET_WORTH_RANGES,
  IDVOption,
  LIQUID_LIABILITIES_RANGES,
  NOT_IN_RANGE_AGE_MESSAGE,
  NOT_IN_RANGE_ANNUAL_INCOME,
  NOT_IN_RANGE_DEPENDENTS,
  NOT_IN_RANGE_FIXED_NET_WORTH,
  NOT_IN_RANGE_LIQUID_LIABILITIES,
  OAAAmplitudeEventInput,
  SimpleAnswer,
} from './productAnalytics';
export { OaaManualGaTrackingScreenName, oaaDefaultGaScreenMapping } from './screenNames';
export { useAmplitude } from './useAmplitude';
export { useContentScroll } from './useContentScroll';
export { useGAParams, useInvestingOaaAnalytic } from './useInvestingOaaAnalytic';
export { useLogScreenNameAnalytics } from './useLogScreenNameAnalytics';
export { useOutboundLink } from './useOutboundLink';
