import { portfolioConflicts } from './portfolioConflicts';
import { portfolioQuestions } from './portfolioQuestions';
import { portfolioRecommendation } from './recommendedPortfolio';

/** Texts of the questionnaire for managed portfolios. */
export const portfolioQuestionnaire = {
  whyWeAsk: { title: 'Why do we ask?' },
  ...portfolioQuestions,
  ...portfolioConflicts,
  ...portfolioRecommendation,
  quitDialog: {
    title: 'Quit the questionnaire?',
    body: 'Your new answers will be lost, and your portfolio stays as it is.',
    cta: { quit: 'Quit' },
  },
  reviewPortfolioDialog: {
    title: 'Your portfolio may change',
    description:
      'You’re changing answers that your recommended portfolio is based on. Please look at the recommendation again. Questions? Call {{phone}} or write to {{email}}.',
    descriptionPhone: '{{phone}}',
    descriptionEmail: '{{email}}',
    cta: 'See my portfolio',
  },
  error: {
    incompleteWebQuestionnaire: {
      title: 'Please continue on the web',
      description:
        'You’ve begun this questionnaire on our website. Please complete it there, or come back when it’s done.',
    },
    incompleteRTQ: {
      title: 'There’s already a questionnaire',
      description:
        'You’ve begun to update your answers on our website. Please complete them there before you start again in the app.',
    },
  },
};
