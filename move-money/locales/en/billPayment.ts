export const billPayment = {
  screenName: 'Pay a bill',
  description:
    'Add Brimvel as a payee in your bank’s online banking, and pay your deposit like a bill. It takes 1 to 2 business days to arrive. If your new account isn’t listed below yet, please choose another method.',
  otherMethods: 'Looking for something else? See {{highlight}}.',
  highlightOtherMethods: 'other ways to deposit',
  steps: {
    title: 'Pay the bill at your bank',
    selectInstitution: {
      title: 'Select your bank',
      helpText: 'Can’t find it? Ask your bank if you can add Brimvel as a payee.',
    },
    copyAccountNumber: {
      title: 'Copy your account number',
      selectorDescription: 'Which account would you like to fund? Tap it to copy its number.',
    },
    bankingSteps: {
      1: 'Log in to your bank’s online banking, and add a payee.',
      2: 'Search for Brimvel, and paste your account number.',
      3: {
        text: 'Pay the bill from a bank account in your own name and in Canadian dollars.',
        highlighted1: 'in your own name',
        highlighted2: 'in Canadian dollars',
      },
    },
  },
  cta: 'Go to online banking',
  otherMethodsModal: {
    title: 'Other ways to deposit',
    description: 'You’ll find these on our website:',
    interac: 'Interac online',
    preAuthorized: 'Pre-authorized deposit',
    transferAccount: 'Transfer from another broker',
    other: {
      label: 'By mail',
      cheque: 'Cheque',
      moneyOrder: 'Money order',
      stockCertificate: 'Stock certificate',
    },
  },
};
