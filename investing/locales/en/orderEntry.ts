export const orderEntry = {
  actions: { buy: 'Buy', sell: 'Sell' },
  marketOrder: 'Market order',
  limitOrder: 'Limit order',
};
