/** What is said when answers don't go together. */
export const portfolioConflicts = {
  conflictDialog: {
    title: 'Some of your answers don’t go together',
    chipTitle: 'Conflicting answer',
    cta: { single: 'Resolve conflict', plural: 'Resolve conflicts' },
  },
  resolveConflicts: {
    conflicts: {
      title: '{{answer}} and {{conflict}}',
      messages:
        'Your answer about {{answer}} doesn’t match the one about {{conflict}}: “{{choice}}”.',
      titleNames: {
        OBJECTIVES: 'Investment objective',
        TIME_HORIZON: 'Time horizon',
        VOLATILITY: 'Reaction to volatility',
        PORTFOLIO_GROWTH: 'Portfolio growth',
      },
      messageNames: {
        OBJECTIVES: 'what you expect of your portfolio',
        TIME_HORIZON: 'when you’ll need your money',
        VOLATILITY: 'how you’d react to a falling market',
        PORTFOLIO_GROWTH: 'the growth you prefer',
      },
    },
  },
};
