export const orderEntry = {
  actions: { buy: 'Buy', sell: 'Sell' },
  marketOrder: 'Market order',
  limitOrder: 'Limit order',
  fractionalDisclaimer: {
    title: 'Before you buy part of a share',
    description: {
      header: 'Orders for parts of shares differ from others:',
      ul1: 'They’re market orders that hold for the day.',
      ul2: 'They’re filled while the market is open.',
      ul3: 'They can’t be changed once they’re sent.',
      ul4: 'Parts of shares can’t be moved to another institution.',
      footer: 'By going on, you agree to the {{disclosure}}.',
      disclosure: 'fractional shares disclosure',
    },
    doNotShowAgain: 'Don’t show this again',
  },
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
