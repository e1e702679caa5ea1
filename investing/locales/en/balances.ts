export const balances = {
  title: 'Balances',
  accountTitle: 'Account',
  totalEquity: 'Total equity',
  combinedCurrency: 'Combined in {{currency}}',
  onlyCurrency: '{{currency}} only',
  addFunds: 'Add funds',
  addFundsToTrade: 'Add funds to trade',
  asDate: 'As of {{date}}',
  onDate: 'On {{date}}',
};
