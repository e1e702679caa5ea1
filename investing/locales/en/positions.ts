export const positions = {
  noPositionsHome: {
    individualSORV: 'Your portfolio’s holdings will show here once your money is invested.',
    individualSD: 'You don’t hold any positions in this account yet.',
    allAccounts: 'You don’t hold any positions yet.',
  },
  current: { generic: '{{openQuantity}} {{securityType}}' },
  currentHoldings: {
    title: 'Current holdings',
    summary: 'Summary',
    combinedInCad: 'Combined in CAD',
    totalEquity: 'Total equity',
    totalMarketValue: 'Total market value',
    cash: 'Cash',
    buyingPower: 'Buying power',
    unrealizedEarnings: 'Open P&L',
    todaysEarnings: 'Today’s P&L',
    totalEarnings: 'Total P&L',
    cashWarnings: {
      negativeMe: 'Your cash is below zero. Add money or sell to cover it.',
      borrowing: 'You’re borrowing in this currency and pay interest on it.',
    },
  },
  assetAllocation: {
    title: 'Asset allocation',
    group: {
      CanadianEquity: { long: 'Canadian equity', short: 'CA equity' },
      USEquity: { long: 'US equity', short: 'US equity' },
      InternationalEquity: { long: 'International equity', short: 'Int’l equity' },
      FixedIncome: { long: 'Fixed income', short: 'Fixed inc.' },
      Cash: { long: 'Cash', short: 'Cash' },
      Other: { long: 'Other', short: 'Other' },
    },
  },
  dialogs: {
    notQuotable: {
      title: 'No quote for this position',
      bondTitle: 'No quote for this bond',
      text: 'To trade it, call us at {{phoneNumber}}.',
      bondText: 'To trade this bond, call our fixed income desk at {{phoneNumber}}.',
      bondCta: 'Call trade desk',
      close: 'Close',
    },
    optionOrder: {
      title: 'Trade options on Brimvel Korvane',
      text: 'You can follow your options here and trade them on Brimvel Korvane.',
      cta: 'Learn more',
    },
    mutualFund: {
      title: 'Trade mutual funds on the web',
      text: 'You can follow your funds here and trade them on our website.',
      openLink: 'Open website',
    },
  },
  positionCard: {
    summary: '{{openQuantity}} {{positionType}} @ avg {{averagePrice}}',
    price: 'Price',
    positionType: {
      share: { single: 'share', plural: 'shares' },
      contract: { single: 'contract', plural: 'contracts' },
    },
    sections: { marketValue: 'Market value', openPnl: 'Open P&L', todayPnl: 'Today’s P&L' },
  },
};
