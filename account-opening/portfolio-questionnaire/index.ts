import { onFirstUse } from '@tolvar/common-kit';

export const RetakePortfolioQuestionnaireStack = onFirstUse(
  async () =>
    (await import('./RetakePortfolioQuestionnaireStack')).RetakePortfolioQuestionnaireStack,
);
