export const financialTexts = {
  annualIncome: {
    inputLabel: 'Annual income',
    financialInputRequired: 'Enter your annual income. If you have none, enter 0.',
    modal: {
      title: 'Update your annual income',
      description: 'Enter what you earn in a year before taxes, from all sources.',
    },
  },
  netWorth: {
    liquidAssets: {
      title: 'Liquid assets',
      description: 'Cash and what you can quickly turn into cash, such as savings and stocks.',
      label: 'Liquid assets',
    },
    fixedAssets: {
      title: 'Fixed assets',
      description: 'What takes longer to sell, such as a home, a car or a business.',
      label: 'Fixed assets',
    },
    liabilities: {
      title: 'Liabilities',
      description: 'What you owe, such as a mortgage, loans and credit card balances.',
      label: 'Liabilities',
    },
    totalNetWorth: 'Your net worth',
    equation: 'Liquid assets + fixed assets − liabilities',
    zeroNetWorthWarning: 'Your net worth is $0. Check the amounts above before you continue.',
    negativeNetWorthWarning:
      'You owe more than you own. Investing may not be the best next step for you.',
    learnMore: 'Learn more',
    errors: {
      liquidAssetsRequired: 'Enter your liquid assets. If you have none, enter 0.',
      fixedAssetsRequired: 'Enter your fixed assets. If you have none, enter 0.',
      liabilitiesRequired: 'Enter your liabilities. If you have none, enter 0.',
    },
    modal: {
      title: 'Update your liquid assets',
      description: 'Enter your cash and what you can quickly turn into cash.',
      liquidAssetsRequired: 'Enter your liquid assets. If you have none, enter 0.',
    },
    resourcesModal: {
      title: 'Pay down debt or invest?',
      paragraph: 'If your debts are higher than what you own, paying them down often comes first.',
      secondParagraph: 'These pages can help you decide what’s right for you.',
      linkTitle1: 'Get help from the consumer agency',
      linkTitle2: 'Compare paying down debt with investing',
      linkTitle3: 'Plan how to manage your debt',
    },
  },
  financialChangeDialog: {
    title: 'Both amounts are zero',
    description:
      'Your annual income and your liquid assets can’t both be $0. Which one would you like to update?',
    primaryButtonTitle: 'Update annual income',
    secondaryButtonTitle: 'Update liquid assets',
  },
};
