export const eTransferConfirmation = {
  screenName: 'Deposit money',
  description: 'Review your deposit',
  toAccount: 'Account to fund',
  amount: { label: 'Amount', value: '{{amount}} CAD' },
  processingTime: {
    label: 'Processing time',
    value: 'Usually a few minutes',
    description: 'Some banks hold a transfer for up to a day.',
  },
  confirmAgreements:
    'The money comes from a bank account in my name, and I allow Brimvel to request it from my bank.',
  cta: 'Continue to my bank',
  dialog: {
    title: 'Does your bank allow this amount?',
    description:
      'Many banks send no more than $3,000 by e-\u2060Transfer at once. If yours doesn’t allow more, your deposit won’t go through.',
    back: 'Change amount',
    cta: 'Continue',
  },
};

export const eTransferStatus = {
  title: 'Finish your deposit at your bank',
  description:
    'You have {{timeLeft}} left to accept the transfer on your bank’s page. We’ll tell you here once your money has arrived.',
  goToBank: 'Take me to my bank',
  cancelDeposit: 'Cancel deposit',
  menu: { open: 'Menu', goHome: 'Go to home' },
};

/** Dialogs on instant deposits, whatever the method. */
export const interacDialogs = {
  generalIssue: {
    title: 'Something went wrong',
    description: 'Please try again in a moment.',
  },
  noAnswer: {
    title: 'We don’t know if your transfer was set up',
    description:
      'We got no answer. Nothing leaves your bank account unless you accept it there. Look at your deposit history before you try again.',
  },
  accountHeld: {
    title: 'This account can’t take deposits',
    description: 'No money was moved. Please choose another account, or contact us about this one.',
  },
  depositFailed: {
    title: 'Your deposit didn’t go through',
    description: 'Your bank didn’t send the money. It can tell you why.',
  },
  depositCancelled: {
    title: 'Your money hasn’t arrived',
    description:
      'If you didn’t accept the transfer at your bank, no money was moved. If you did, your bank may hold it for up to a day. Look at your deposit history before you send it again.',
  },
  technicalBankIssue: {
    title: 'We lost track of your deposit',
    description:
      'We couldn’t find out if your money is on its way. Look at your deposit history before you send it again.',
  },
  inReviewDialog: {
    title: 'Your deposit is being reviewed',
    description1: 'Your bank has sent the money, and Interac is checking the transfer.',
    description2: 'This can take up to 2 business days. You don’t have to do anything.',
  },
  cancelDepositDialog: {
    title: 'Cancel this deposit?',
    description: 'If you’ve already accepted it at your bank, the money may still arrive.',
    keepDeposit: 'Keep deposit',
    cancelDeposit: 'Cancel deposit',
  },
  notCancelled: {
    title: 'Your deposit wasn’t cancelled',
    description: 'It may have been paid already. Look at your deposit history.',
  },
  cancelNoAnswer: {
    title: 'Your deposit may still arrive',
    description: 'We don’t know if it was cancelled. Look at your deposit history.',
  },
  buttons: { goToHistory: 'Go to history' },
};
