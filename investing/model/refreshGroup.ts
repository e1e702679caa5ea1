/** Loaders that one pull on a screen starts together. */
export const refreshGroup = {
  Home: 'Home',
  QuoteDetails: 'QuoteDetails',
  Balances: 'Balances',
  History: 'History',
  OrdersHistory: 'OrdersHistory',
  OrderEntry: 'OrderEntry',
} as const;
