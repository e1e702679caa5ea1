export const withdraw = {
  withdrawMoney: 'Withdraw money',
  selectAccounts: 'Select your accounts',
  fromBrimvel: 'From your Brimvel account',
  toBank: 'To your bank account',
  transit: 'Transit number',
  account: 'Account number',
  currency: 'Currency',
  nickname: 'Nickname',
  accountTip: {
    rrsp: 'Tax is withheld from withdrawals from an RRSP.',
    margin: 'Withdrawals can include borrowed money, on which you pay interest.',
    resp: 'Only the money that was paid in can be withdrawn here.',
    tfsa: 'On the January 1 after the money leaves your account, you’ll get the contribution room back.',
  },
  accountHeld:
    'Nothing can be withdrawn from this account. Please choose another one, or contact us about it.',
  noBankAccount: {
    connect: 'Connect a bank account',
    title: 'Connect a bank account',
    text: 'You can connect a new bank account on our website. We’ll open it for you.',
  },
  dialog: {
    continueInBrowser: 'Continue in your browser?',
    goToBrowserToWithdraw: 'You’ll find the other ways to withdraw money on our website.',
  },
  successToast: {
    label: 'Request sent',
    description: 'Your money is on its way to your bank account.',
  },
  serverError: {
    description: 'Sorry, we couldn’t accept your request',
    rejectReason: 'To find out why, call us at {{phoneNumber}}.',
    noAnswer: {
      description: 'We don’t know yet if your request went through',
      lookFirst:
        'We got no answer, so your money may be on its way. Look at what’s available to withdraw before you send another request: it’s lower once your money has left, which can take a few minutes. You can also call us at {{phoneNumber}}.',
    },
    ctaSubmit: 'Change my request',
    ctaCancel: 'Close',
  },
};

export const withdrawAmount = {
  title: 'How much would you like to withdraw?',
  availableToWithdraw: 'Available to withdraw',
  cadOnly: 'CAD only',
  usdOnly: 'USD only',
  availableIn: 'Combined in {{currencyCode}}',
  amountMustBeLess: 'Please enter an amount that’s no more than what’s available in {{currency}}.',
};

export const withdrawFHSA = {
  title: 'Reason for withdrawal',
  description: 'Is this withdrawal for buying a qualifying home?',
  taxNotice: 'Tax will be withheld from your withdrawal.',
};

export const reviewWithdraw = {
  title: 'Review your request',
  fromAccount: 'From',
  toAccount: 'To',
  bankNumber: 'Bank account number',
  transitNumber: 'Transit number',
  withdrawAmount: 'Amount',
  processingTime: 'Processing time',
  numberOfBusinessDays: '{{businessDays}} business days',
  qualifyingHome: 'For a qualifying home',
  amountIsMoreThan:
    'This is more than we can send at once, so you’ll get it as several deposits to your bank account.',
  deposit: 'Deposit {{number}}',
  totalAmount: 'Total amount',
  useWireTransfer: 'To get it all at once, ask us for a wire transfer.',
};
