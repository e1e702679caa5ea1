import { type ScreenOf, toScreen } from '@tolvar/common-kit/screens';
import { type OaaPortfolioQuestionnaireRoute, PQModalRoute } from '../../model';

type Route = OaaPortfolioQuestionnaireRoute | (typeof PQModalRoute)[keyof typeof PQModalRoute];

/** The order doesn't matter: each screen knows which one follows. */
export const screens: ScreenOf<Route>[] = [
  toScreen(
    'DateOfBirthQuestionnaire',
    async () =>
      (await import('../questions/DateOfBirthQuestionnaireScreen')).DateOfBirthQuestionnaireScreen,
  ),
  toScreen(
    'DependentsQuestionnaire',
    async () =>
      (await import('../questions/DependentsQuestionnaireScreen')).DependentsQuestionnaireScreen,
  ),
  toScreen(
    'RetirementAgeQuestionnaire',
    async () =>
      (await import('../questions/RetirementAgeQuestionnaireScreen'))
        .RetirementAgeQuestionnaireScreen,
  ),
  toScreen(
    'AnnualIncomeQuestionnaire',
    async () =>
      (await import('../questions/AnnualIncomeQuestionnaireScreen'))
        .AnnualIncomeQuestionnaireScreen,
  ),
  toScreen(
    'NetWorthQuestionnaire',
    async () =>
      (await import('../net-worth/NetWorthQuestionnaireScreen')).NetWorthQuestionnaireScreen,
  ),
  toScreen(
    'PurposeQuestionnaire',
    async () =>
      (await import('../questions/PurposeQuestionnaireScreen')).PurposeQuestionnaireScreen,
  ),
  toScreen(
    'InvestmentHoldingsQuestionnaire',
    async () =>
      (await import('../questions/InvestmentHoldingsQuestionnaireScreen'))
        .InvestmentHoldingsQuestionnaireScreen,
  ),
  toScreen(
    'ObjectivesQuestionnaire',
    async () =>
      (await import('../questions/ObjectivesQuestionnaireScreen')).ObjectivesQuestionnaireScreen,
  ),
  toScreen(
    'TimeHorizonQuestionnaire',
    async () =>
      (await import('../questions/TimeHorizonQuestionnaireScreen')).TimeHorizonQuestionnaireScreen,
  ),
  toScreen(
    'InvestmentKnowledgeQuestionnaire',
    async () =>
      (await import('../questions/InvestmentKnowledgeQuestionnaireScreen'))
        .InvestmentKnowledgeQuestionnaireScreen,
  ),
  toScreen(
    'VolatilityReactionQuestionnaire',
    async () =>
      (await import('../questions/VolatilityReactionQuestionnaireScreen'))
        .VolatilityReactionQuestionnaireScreen,
  ),
  toScreen(
    'PortfolioGrowthQuestionnaire',
    async () =>
      (await import('../questions/PortfolioGrowthQuestionnaireScreen'))
        .PortfolioGrowthQuestionnaireScreen,
  ),
  toScreen(
    'PortfolioTypeQuestionnaire',
    async () =>
      (await import('../questions/PortfolioTypeQuestionnaireScreen'))
        .PortfolioTypeQuestionnaireScreen,
  ),
  toScreen(
    'RestrictionDetailsQuestionnaire',
    async () =>
      (await import('../questions/RestrictionsDetailsQuestionnaireScreen'))
        .RestrictionsDetailsQuestionnaireScreen,
  ),
  toScreen(
    'RecommendedPortfolioQuestionnaire',
    async () =>
      (await import('../recommended/RecommendedPortfolioQuestionnaireScreen'))
        .RecommendedPortfolioQuestionnaireScreen,
  ),
];

export const modals: ScreenOf<Route>[] = [
  toScreen(
    PQModalRoute.HelpMeCalculate,
    async () => (await import('../modals/HelpMeCalculate')).HelpMeCalculate,
  ),
  toScreen(
    PQModalRoute.ResolveQuestionnaireConflicts,
    async () =>
      (await import('../modals/ResolveQuestionnaireConflicts')).ResolveQuestionnaireConflicts,
  ),
  toScreen(
    PQModalRoute.LearnAboutPortfolioTypes,
    async () => (await import('../modals/LearnAboutPortfolioTypes')).LearnAboutPortfolioTypes,
  ),
  toScreen(
    PQModalRoute.HistoricalPerformance,
    async () => (await import('../modals/HistoricalPerformance')).HistoricalPerformance,
  ),
  toScreen(
    PQModalRoute.ManagementFeeCalculator,
    async () => (await import('../fee/ManagementFeeCalculator')).ManagementFeeCalculator,
  ),
  toScreen(
    PQModalRoute.RecommendedPortfolioDisclosure,
    async () =>
      (await import('../modals/RecommendedPortfolioDisclosure')).RecommendedPortfolioDisclosure,
  ),
];
