import { type AgreementTypes, accountProductType, supportedApplicationTypes } from '../model';
import { toNames } from './toNames';

export const OAAAmplitudeEventInput = toNames([
  'ACCOUNT_AGREEMENT_ACCEPTED',
  'ACCOUNT_AGREEMENT_REVIEW',
  'ACCOUNT_TYPE_SELECTED',
  'ADD_FUNDS_ACCEPTED',
  'ADD_FUNDS_SKIPPED',
  'AGREEMENTS',
  'AGREEMENTS_CLICK_TO_ACCEPT_NEXT',
  'APPLICATION_CREATED',
  'CONSENT_COMMUNICATION',
  'IDV_OPTION_SELECTED_BEFORE_E_SIGN',
  'KYC_ADDITIONAL_EMPLOYMENT_ANSWERED',
  'KYC_ADDRESS_ANSWERED',
  'KYC_ANNUAL_INCOME_ANSWERED',
  'KYC_ASK_SIN_ANSWERED',
  'KYC_DOB_ANSWERED',
  'KYC_EMAIL_VERIFIED',
  'KYC_EMPLOYER_ADDRESS',
  'KYC_EMPLOYER_INFORMATION_ANSWERED',
  'KYC_EMPLOYMENT_ANSWERED',
  'KYC_INCOME_SOURCE_ANSWERED',
  'KYC_INPUT_SIN_ANSWERED',
  'KYC_MARITAL_STATUS_ANSWERED',
  'KYC_NET_WORTH_ANSWERED',
  'KYC_PHONE_VERIFIED',
  'KYC_SPOUSE_INFORMATION',
  'KYC_TAX_RESIDENCY_ANSWERED',
  'PRODUCT_TYPE_SELECTED',
  'PURPOSE_SELECTED',
  'SECURITY_HOLDER_MATERIALS',
  'SORV_ALREADY_RETIRED',
  'SORV_ANNUAL_INCOME',
  'SORV_DEPENDENTS_QUESTION',
  'SORV_INVESTING_EXPERIENCE',
  'SORV_INVESTMENT_KNOWLEDGE',
  'SORV_INVESTMENT_OBJECTIVE',
  'SORV_INVESTMENT_RESTRICTIONS',
  'SORV_INVESTMENT_SCENARIO',
  'SORV_INVESTMENT_TIME',
  'SORV_NET_WORTH_ANSWERED',
  'SORV_PLAN_TO_USE_INVESTMENT',
  'SORV_PORTFOLIO_REVIEWED',
  'SORV_PORTFOLIO_TYPE',
  'SORV_RETIREMENT_AGE_ANSWERED',
  'SORV_VOLATILITY_REACTION',
  'WANT_TRADE_OPTIONS',
]);

export const EventProperties = toNames([
  'ACCOUNT_PURPOSE',
  'ACCOUNT_TYPE',
  'AGREEMENTS_REVIEWED_AND_ACCEPTED',
  'ANNUAL_INCOME_RANGE',
  'FIXED_ASSETS',
  'IDV_OPTION_SELECTED',
  'LIABILITIES',
  'LIQUID_ASSETS_RAGE',
  'NUMBER_OF_DEPENDENTS',
  'PRODUCT_TYPE',
  'RETIREMENT_AGE_RANGE',
  'SORV_DEPENDENTS',
  'SORV_INVESTMENT_EXPERIENCE',
  'SORV_INVESTMENT_EXPERIENCE_DETAILS',
  'SORV_INVESTMENT_GROWTH_SCENARIO',
  'SORV_INVESTMENT_KNOWLEDGE',
  'SORV_INVESTMENT_OBJECTIVE',
  'SORV_INVESTMENT_RESTRICTIONS',
  'SORV_INVESTMENT_TIME',
  'SORV_INVESTMENT_TO_BE_USED_FOR',
  'SORV_PORTFOLIO_TYPE',
  'SORV_VOLATILITY_REACTION',
  'TOTAL_NET_WORTH',
  'TRADE_OPTIONS',
]);

export const SimpleAnswer = toNames(['YES', 'NO']);
export const IDVOption = toNames(['SCAN_ID', 'SKIPPED']);

export const PurposeOfAccountName = toNames([
  'INVESTING_PURPOSES',
  'RETIREMENT_SAVINGS',
  'EDUCATION_SAVINGS',
  'PERSONAL_USE',
  'BUSINESS_PURPOSE',
  'SHORT_TERM_SAVINGS',
  'LONG_TERM_SAVINGS',
]);
export const AgreementTypeName = toNames([
  'CLIENT_ACCOUNT_DISCLOSURE_AGREEMENT',
  'PRIVACY_AGREEMENT',
  'RELATIONSHIP_DISCLOSURE',
  'NO_SUITABILITY_REVIEW',
  'SECURITY_LANDING_PROGRAM',
  'DECLARATION_OF_TRUST',
  'TRADING_AGREEMENT',
]);
export const PQPurposeOfAccountName = toNames([
  'RETIREMENT',
  'CHILDREN_EDUCATION',
  'BUYING_HOUSE',
  'OTHER',
]);
export const InvestingExperienceName = toNames([
  'GIC',
  'GIC_BONDS',
  'GIC_BONDS_ETF_MUTUAL',
  'GIC_BONDS_ETF_MUTUAL_STOCKS',
]);
export const InvestmentObjectiveName = toNames([
  'LOWER_RETURNS',
  'MODEST_RETURNS',
  'MEDIUM_RETURNS',
  'GREATER_RETURNS',
  'MAXIMUM_RETURNS',
]);
export const InvestmentTimeName = toNames([
  'LESS_THAN_ONE',
  'ONE_TO_FOUR',
  'FIVE_TO_NINE',
  'TEN_TO_FOURTEEN',
  'FIFTEEN_PLUS',
]);
export const InvestmentKnowledgeName = toNames([
  'VERY_LITTLE',
  'FAIRLY_FAMILIAR',
  'UNDERSTAND',
  'FAIRLY_KNOWLEDGE',
  'EXPERIENCED',
]);
export const VolatilityReactionName = toNames([
  'SELL_EVERYTHING',
  'OK',
  'COMFORTABLE',
  'LONG_TERM',
  'OPPORTUNITY',
]);
export const InvestmentScenariosName = toNames([
  'AVOID_LOSSES',
  'RISK_LOW',
  'MEDIUM_RETURNS',
  'GREATER_RETURNS',
  'MAXIMUM_RETURNS',
]);
export const PortfolioTypeName = toNames(['SRI', 'STANDARD']);

/** The accounts that can be opened in the app, under their analytics names. */
export const supportedApplicationsAndProducts = supportedApplicationTypes.map(
  (applicationType) => ({
    applicationType,
    accountTypeName: applicationType,
    ...(applicationType.startsWith('sorv_')
      ? { productType: accountProductType.SORV, productTypeName: 'sorvest' }
      : { productType: accountProductType.SD, productTypeName: 'self_directed' }),
  }),
);

/** Amounts leave the app as ranges only. A value equal to `max` belongs to the next range. */
export type ValueRange = { max: number; label: string };

const toRanges = (from: number, ...limits: number[]): ValueRange[] =>
  limits.map((max, index) => {
    const least = limits[index - 1] ?? from;
    return { max, label: least === max - 1 ? String(least) : `${least}-${max - 1}` };
  });
const belowZero: ValueRange = { max: 0, label: 'negative' };

export const ANNUAL_INCOME_RANGES = toRanges(0, 25_000, 50_000, 75_000, 100_000, 150_000, 250_000);
export const NOT_IN_RANGE_ANNUAL_INCOME = '250000+';

export const DEPENDENTS_RANGE = toRanges(0, 1, 2, 3, 4, 5);
export const NOT_IN_RANGE_DEPENDENTS = '5+';

export const LIQUID_LIABILITIES_RANGES = toRanges(0, 10_000, 50_000, 100_000, 250_000, 500_000);
export const NOT_IN_RANGE_LIQUID_LIABILITIES = '500000+';

export const FIXED_NET_WORTH_RANGES = [
  belowZero,
  ...toRanges(0, 50_000, 100_000, 250_000, 500_000, 1_000_000, 2_000_000),
];
export const NOT_IN_RANGE_FIXED_NET_WORTH = '2000000+';

export const AGE_RANGES = toRanges(0, 50, 55, 60, 65, 70);
export const NOT_IN_RANGE_AGE_MESSAGE = '70+';

type AgreementEvents = Partial<Record<keyof typeof AgreementTypes, string>>;

/** Agreements with an event of their own; the others share one. */
export const agreementEventAcceptedMap: AgreementEvents = {};
export const agreementEventReviewedMap: AgreementEvents = {};
