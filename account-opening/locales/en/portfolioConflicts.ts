/** The four questions whose answers have to go together, and what is said when they don't. */
export const portfolioConflicts = {
  objectives: {
    options: {
      lowerReturns: 'Keep my money safe, even if it earns little',
      modestReturns: 'A steady income with modest returns',
      mediumReturns: 'Some income and moderate growth',
      greaterReturns: 'Strong growth with a little income',
      maximumReturns: 'As much growth as possible',
    },
  },
  timeHorizon: {
    options: {
      oneYearOrLess: 'In a year or less',
      twoToFiveYears: 'In 2 to 5 years',
      sixToTenYears: 'In 6 to 10 years',
      elevenToFifteenYears: 'In 11 to 15 years',
      overSixteenYears: 'In 16 years or more',
    },
  },
  volatilityReaction: {
    options: {
      panicSelling: 'I’d sell everything',
      resilience: 'I wouldn’t feel great, but I’d keep most of it',
      moderateTolerance: 'I’d be fine with it',
      longTermFocus: 'I expect ups and downs and think long-term',
      opportunisticMindset: 'I’d see a chance to buy more',
    },
  },
  portfolioGrowth: {
    options: {
      avoidLosses: 'Portfolio A: avoid losses',
      lowRisk: 'Portfolio B: low risk',
      mediumReturns: 'Portfolio C: medium returns',
      greaterReturns: 'Portfolio D: greater returns',
      maxReturns: 'Portfolio E: highest returns',
    },
  },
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
