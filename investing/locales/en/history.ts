export const history = {
  title: 'Transaction history',
  disclaimer: 'New transactions can take up to one business day to show here.',
  noTransactions: 'No transactions in this period',
  subtitle: {
    trades: 'What you received, less what you paid',
    currencyConversion: 'What you exchanged',
  },
};

export const transactionDetails = {
  title: 'Transaction details',
  account: 'Account',
  transactionDate: 'Transaction date',
  settlementDate: 'Settlement date',
  action: 'Action',
  price: 'Price',
  quantity: 'Quantity',
  commission: 'Commission',
  gross: 'Gross amount',
  net: 'Net amount',
};
