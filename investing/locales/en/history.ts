export const history = {
  title: 'Transaction history',
  noTransactions: 'No transactions in this period',
};

export const transactionDetails = { title: 'Transaction details' };
