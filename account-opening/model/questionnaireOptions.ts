import { oaaLocalesNamespace } from './namespace';

/** The choices of each question, in the order in which they are offered. The tokens are the server's. */

const localeOf = (question: string) => `${oaaLocalesNamespace}:portfolioQuestionnaire${question}`;

export const purposeQuestionnaireBaseLocale = localeOf('.purpose');
export const PURPOSE_OPTIONS = {
  BUYING_HOUSE: 'INVESTMENT_GOAL_BUYING_HOUSE',
  RETIREMENT: 'INVESTMENT_GOAL_RETIREMENT',
  CHILDREN_EDUCATION: 'INVESTMENT_GOAL_CHILDREN_EDUCATION',
  OTHER: 'INVESTMENT_GOAL_OTHER',
} as const;
/** In characters. */
export const MAX_OTHER_PURPOSE_SIZE = 128;

export const objectivesBaseLocale = localeOf('.objectives');
export const OBJECTIVES_OPTIONS = {
  PRESERVE_CAPITAL: 'OBJECTIVES_PRESERVE_CAPITAL',
  PROVIDE_STEADY_STREAM_INCOME: 'OBJECTIVES_PROVIDE_STEADY_STREAM_INCOME',
  PROVIDE_INCOME_MODERATE_GROWTH: 'OBJECTIVES_PROVIDE_INCOME_MODERATE_GROWTH',
  SUBSTANTIAL_ASSET_GROWTH_MODEST_INCOME: 'OBJECTIVES_SUBSTANTIAL_ASSET_GROWTH_MODEST_INCOME',
  MAXIMUM_ASSET_GROWTH: 'OBJECTIVES_MAXIMUM_ASSET_GROWTH',
} as const;

export const investmentKnowledgeQuestionnaireBaseLocale = localeOf('.investmentKnowledge');
export const INVESTMENT_KNOWLEDGE_OPTIONS = {
  NOVICE: 'INVESTMENT_KNOWLEDGE_NOVICE',
  FAIRLY_FAMILIAR: 'INVESTMENT_KNOWLEDGE_FAIRLY_FAMILIAR',
  COMFORTABLE: 'INVESTMENT_KNOWLEDGE_COMFORTABLE',
  FAIRLY_KNOWLEDGEABLE: 'INVESTMENT_KNOWLEDGE_FAIRLY_KNOWLEDGEABLE',
  EXPERT: 'INVESTMENT_KNOWLEDGE_EXPERT',
} as const;

export const volatilityReactionBaseLocale = localeOf('.volatilityReaction');
export const VOLATILITY_OPTIONS = {
  I_AM_SELLING_EVERYTHING: 'VOLATILITY_I_AM_SELLING_EVERYTHING',
  IT_DOES_NOT_FEEL_GREAT: 'VOLATILITY_IT_DOES_NOT_FEEL_GREAT',
  IT_IS_ALL_GOOD: 'VOLATILITY_IT_IS_ALL_GOOD',
  I_EXPECT_FLUCTUATIONS: 'VOLATILITY_I_EXPECT_FLUCTUATIONS',
  TIME_TO_BUY: 'VOLATILITY_TIME_TO_BUY',
} as const;

export const portfolioGrowthBaseLocale = localeOf('.portfolioGrowth');
export const PORTFOLIO_GROWTH_OPTIONS = {
  PORTFOLIO_A: 'PORTFOLIO_GROWTH_PORTFOLIO_A',
  PORTFOLIO_B: 'PORTFOLIO_GROWTH_PORTFOLIO_B',
  PORTFOLIO_C: 'PORTFOLIO_GROWTH_PORTFOLIO_C',
  PORTFOLIO_D: 'PORTFOLIO_GROWTH_PORTFOLIO_D',
  PORTFOLIO_E: 'PORTFOLIO_GROWTH_PORTFOLIO_E',
} as const;

export const portfolioTypeBaseLocale = localeOf('.portfolioTypeQuestionnaire');
/** Whether the portfolio should be the socially responsible one. */
export const SRI_OPTIONS = { NO: 'SRI_NO', YES: 'SRI_YES' } as const;

export const INVESTMENT_RESTRICTIONS_OPTIONS = {
  YES: 'INVESTMENT_RESTRICTIONS_YES',
  NO: 'INVESTMENT_RESTRICTIONS_NO',
} as const;

export const investmentHoldingsBaseLocale = localeOf('.investmentHoldings');
export const HOLDINGS_OPTIONS = {
  GIC: 'HOLDINGS_GIC',
  GIC_BONDS: 'HOLDINGS_GIC_BONDS',
  GIC_BONDS_ET_FS_MUTUAL_FUNDS: 'HOLDINGS_GIC_BONDS_ET_FS_MUTUAL_FUNDS',
  GIC_BONDS_ET_FS_MUTUAL_FUNDS_STOCKS: 'HOLDINGS_GIC_BONDS_ET_FS_MUTUAL_FUNDS_STOCKS',
} as const;
/** Of a client who has never invested. */
export const holdingsNoneOption = 'HOLDINGS_NONE';

export const timeHorizonBaseLocale = localeOf('.timeHorizon');
export const TIME_HORIZON_OPTIONS = {
  ONE_YEAR_OR_LESS: 'TIME_HORIZON_ONE_YEAR_OR_LESS',
  TWO_TO_FIVE_YEARS: 'TIME_HORIZON_TWO_TO_FIVE_YEARS',
  SIX_TO_TEN_YEARS: 'TIME_HORIZON_SIX_TO_TEN_YEARS',
  ELEVEN_TO_FIFTEEN_YEARS: 'TIME_HORIZON_ELEVEN_TO_FIFTEEN_YEARS',
  OVER_SIXTEEN_YEARS: 'TIME_HORIZON_OVER_SIXTEEN_YEARS',
} as const;
