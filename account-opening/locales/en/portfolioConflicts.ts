/** What is said when answers don't go together. */
export const portfolioConflicts = {
  conflictDialog: {
    title: 'Some of your answers don’t go together',
    chipTitle: 'Conflicting answer',
    cta: { single: 'Resolve conflict', plural: 'Resolve conflicts' },
  },
  resolveConflicts: {
    singleTitle: 'Resolve this conflict',
    pluralTitle: 'Resolve these conflicts',
    dialog: {
      title: 'Leave without resolving them?',
      body: 'Some answers still don’t go together. You can come back to them later.',
      cta: 'Leave',
    },
    conflicts: {
      descriptions: {
        Objective_TimeHorizon:
          'Strong growth takes time. With only a few years, a bad market could cost you more than you’d have time to earn back.',
        Objective_PortfolioGrowth_Less:
          'You’ve asked for a cautious portfolio, but chosen one that could lose a lot in a bad year.',
        Objective_PortfolioGrowth_More:
          'You’ve asked for strong growth, but chosen a portfolio that grows slowly.',
        Objective_Volatility_Less:
          'You’ve asked for a cautious portfolio, but you’d be comfortable with big losses.',
        Objective_Volatility_More:
          'Strong growth comes with losses on the way, and you’d find those hard to bear.',
        TimeHorizon_Volatility:
          'You’ll need your money soon, so there may be no time to wait until a falling market recovers.',
        TimeHorizon_Objective:
          'You’ll need your money soon, and strong growth takes more time than that.',
        TimeHorizon_PortfolioGrowth:
          'You’ll need your money soon, and this portfolio could be down just then.',
        Volatility_Objective_Less:
          'Losses would worry you, and strong growth comes with losses on the way.',
        Volatility_Objective_More:
          'You’d be comfortable with big losses, but you’ve asked for a cautious portfolio.',
        Volatility_TimeHorizon:
          'You’d wait out a falling market, but you’ll need your money before it may recover.',
        Volatility_PortfolioGrowth:
          'How you’d react to losses doesn’t match how much this portfolio can lose.',
        PortfolioGrowth_Objective_Less:
          'This portfolio grows slowly, and you’ve asked for strong growth.',
        PortfolioGrowth_Objective_More:
          'This portfolio could lose a lot in a bad year, and you’ve asked for a cautious one.',
        PortfolioGrowth_TimeHorizon:
          'This portfolio needs many years, and you’ll need your money before that.',
        PortfolioGrowth_Volatility:
          'How much this portfolio can lose doesn’t match how you’d react to losses.',
      },
      title: '“{{answer}}” and “{{conflict}}”',
      messages:
        'Your answer about {{answer}} doesn’t match the one about {{conflict}}: “{{choice}}”.',
      titleNames: {
        OBJECTIVES: 'Investment objective',
        TIME_HORIZON: 'Time horizon',
        VOLATILITY: 'Reaction to volatility',
        PORTFOLIO_GROWTH: 'Portfolio growth',
      },
      messageNames: {
        OBJECTIVES: 'what you expect from your portfolio',
        TIME_HORIZON: 'when you’ll need your money',
        VOLATILITY: 'how you’d react to a falling market',
        PORTFOLIO_GROWTH: 'the growth you prefer',
      },
    },
  },
};
