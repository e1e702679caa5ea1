export const moneyHistory = {
  screenName: 'Deposit history',
  description: 'See where your deposits are. Withdrawals and trades are among your transactions.',
  linkText: 'See transactions',
  tabs: { visaDebit: 'Instant', pad: 'Pre-authorized' },
  accToFund: 'Account',
  period: 'Last 30 days',
  noHistory: 'No deposits in the last 30 days',
  noPadHistory: 'No pre-authorized deposits were set up in this period',
  toAccount: 'To',
  visaDirect: 'Visa debit card',
  interac: 'Interac e-Transfer',
  billPayment: 'Bill payment',
  pad: 'Pre-authorized deposit',
  visaDebitStatuses: {
    completed: 'Completed',
    inProgress: 'In progress',
    inReview: 'In review',
    cancelled: 'Cancelled',
    failed: 'Failed',
  },
  padStatuses: {
    pending: 'Pending',
    active: 'Active',
    approved: 'Approved',
    suspended: 'Suspended',
    cancelled: 'Cancelled',
    failed: 'Failed',
  },
};

export const depositHistoryDetail = {
  screenName: {
    inProgress: { visaDirect: 'Your deposit is in progress', interac: 'Your transfer is waiting' },
    inReview: 'Your deposit is in review',
    completed: 'Your deposit is complete',
    failed: { visaDirect: 'Your deposit failed', interac: 'Your transfer failed' },
    cancelled: 'Your deposit was cancelled',
    error: { visaDirect: 'Your deposit failed', interac: 'Your transfer failed' },
  },
  messages: {
    inProgress: {
      visaDirect: 'Your bank is still working on it. The money will be in your account soon.',
      interac: 'Finish it at your bank, and the money will be in your account right away.',
    },
    inReview: 'We’re taking a closer look at it, which can take up to 2 business days.',
    completed: {
      completeAcc: 'The money is in your account, and you can trade with it.',
      respAcc: 'The money will be available in your account in 1 to 2 business days.',
      incompleteAcc: 'You can use the money once your documents have been approved.',
    },
    failed: {
      visaDirect: 'No money was moved. Your bank can tell you why.',
      interac: 'No money was moved. Your bank can tell you why.',
    },
    cancelled: 'No money was moved.',
    error: {
      visaLimit:
        'This is more than can be deposited by debit card in a day. No money was moved, and you can try a smaller amount.',
      technicalIssue: 'We couldn’t complete your deposit because of a technical issue.',
    },
  },
  description: {
    interac: {
      inProgress: 'You have {{timeLeft}} left to finish this transfer.',
      timeUp: 'Your time to finish this transfer is up. You can start a new one.',
    },
  },
  details: {
    accToFund: 'To account',
    debitCard: 'Debit card',
    method: 'Method',
    bank: 'Bank',
    date: 'Date',
    amount: 'Amount',
  },
  method: {
    visaDirect: 'Visa debit card',
    interac: 'Interac e-Transfer',
    billPayment: 'Bill payment',
    pad: 'Pre-authorized deposit',
  },
  cta: { continue: 'Continue at my bank', cancel: 'Cancel deposit' },
};

export const preAuthorizedDepositHistory = {
  title: 'Pre-authorized deposit',
  message: 'Status: {{status}}',
  cards: {
    toAccount: 'To account',
    fromAccount: 'From account',
    amount: 'Amount',
    frequency: 'Frequency',
    startDate: 'Start date',
    endDate: 'End date',
    referenceNumber: 'Reference number',
  },
  confirmCancel: {
    title: 'Cancel this deposit?',
    body: 'No more money will be collected from your bank account.',
    keep: 'Keep deposit',
    cancel: 'Cancel deposit',
  },
  generalIssue: {
    title: 'Something went wrong',
    description:
      'We don’t know if this deposit was cancelled. Look at your deposit history before you try again.',
  },
};
