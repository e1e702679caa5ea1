export const education = {
  hints: {
    accountBalances: {
      screen: {
        label: 'Your balances',
        description: 'See what your accounts are worth, what you put in and how they’ve done.',
        labelIndividual: 'This account’s balances',
        descriptionIndividual: 'See what this account is worth, what you put in and how it’s done.',
      },
      account: { label: 'Account', description: 'Tap to see the balances of another account.' },
      addMoney: { label: 'Add money', description: 'Deposit money into this account.' },
      cash: {
        label: 'Cash',
        description: 'Money that isn’t invested. Below zero means that you owe it.',
      },
      currency: {
        label: 'Currency',
        description: 'Choose how your Canadian and US dollars are shown.',
        moreInfo: {
          title: 'Currencies of your balances',
          description:
            'Your account can hold Canadian and US dollars side by side. Choose how to see them.',
          explanations: {
            highlightText: 'Combined',
            info: 'Combined shows everything in one currency at today’s exchange rate. A single currency shows only what you hold in it.',
          },
        },
      },
    },
    home: {
      portfolioSummary: {
        label: 'Portfolio summary',
        description: 'How your managed portfolio is invested and how it’s done.',
      },
      totalEquity: {
        label: 'Total equity',
        description: 'What your investments and cash are worth together.',
      },
      totalEquityChange: {
        label: 'Total P&L',
        description: 'What you’ve earned or lost since you opened your accounts.',
      },
      totalEquityChart: {
        label: 'Total equity over time',
        description: 'Touch the line to see what you had on a day.',
      },
    },
  },
};
