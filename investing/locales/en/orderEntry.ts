export const orderEntry = {
  actions: { buy: 'Buy', sell: 'Sell' },
  marketOrder: 'Market order',
  limitOrder: 'Limit order',
  errors: {
    noValue: 'Enter a number.',
    maxValue: 'The most you can enter is {{value}}.',
    minValue: 'The least you can enter is {{value}}.',
    zeroValue: 'The least you can enter is {{value}}.',
    wrongIncrement: 'Enter a multiple of {{value}}.',
    maxQuantity: 'Enter {{value}} shares or fewer.',
    minQuantityFractional: {
      text: 'Enter at least {{value}} {{suffix}}.',
      single: 'share',
      plural: 'shares',
    },
    quantityNotAllowed: {
      forLimit: 'Limit orders take whole shares only.',
      forSymbol: 'This security trades in whole shares only.',
    },
  },
};
