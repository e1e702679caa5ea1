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
    totalMarketValue: 'Market value',
    cash: 'Cash',
    buyingPower: 'Buying power',
    unrealizedEarnings: 'Open P&L',
    todaysEarnings: 'Today’s P&L',
    totalEarnings: 'Total P&L',
    cashWarnings: {
      negativeMe: 'Your cash balance is negative on this account',
      borrowing: 'You’re borrowing money on this account',
    },
  },
  assetAllocation: {
    title: 'Asset allocations',
    group: {
      CanadianEquity: { long: 'Canadian equity', short: 'CA equity' },
      USEquity: { long: 'U.S. equity', short: 'U.S. equity' },
      InternationalEquity: { long: 'International equity', short: 'Int’l equity' },
      FixedIncome: { long: 'Fixed income', short: 'Fixed inc.' },
      Cash: { long: 'Cash', short: 'Cash' },
      Other: { long: 'Other', short: 'Other' },
    },
  },
  dialogs: {
    notQuotable: {
      title: "This symbol can't be quoted",
      bondTitle: "This investment can't be quoted",
      text: 'It might be undergoing a corporate action, or it might be delisted.\n\nTo trade this symbol, call our trade desk at {{phoneNumber}}.',
      bondText:
        'Please refer to your account statements for updates on this investment.\n\nVisit the fixed-income page or call the trade desk at {{phoneNumber}} for more information.',
      bondCta: 'Go to Fixed-income page',
      close: 'Close',
    },
    optionOrder: {
      title: 'Want to trade this option?',
      text: 'Download or open Korvane Mobile to search and trade options.',
      cta: 'Go to Korvane Mobile',
    },
    mutualFund: {
      title: 'Want to trade this symbol?',
      text: 'You can buy and sell mutual funds in the mutual fund center.',
      openLink: 'Go to mutual fund center',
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
