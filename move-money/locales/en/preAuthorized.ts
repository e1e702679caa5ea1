export const padFundingAccountSelection = {
  screenName: 'Pre-authorized deposit',
  description: 'Which account would you like to fund?',
};

export const preAuthorizedDeposit = {
  screenName: 'Pre-authorized deposit',
  description: 'Which bank account should the money come from?',
  respCadWarning: 'An RESP takes deposits in Canadian dollars only.',
  cardSubtitle: '{{number}} {{currencyCode}}',
  addAccount: {
    title: 'Add a bank account',
    subtitle: 'Canadian or US bank accounts in your own name',
  },
  removeCardModal: {
    title: 'Remove this bank account?',
    description:
      'You can add it again at any time. Deposits that you’ve already set up will still come from it.',
    cancelButton: 'Cancel',
    removeButton: 'Remove',
    error: {
      title: 'Your bank account wasn’t removed',
      body: 'Please try again in a moment.',
    },
    noAnswer: {
      title: 'We don’t know if your bank account was removed',
      body: 'We got no answer. If it’s still listed in a moment, please remove it again.',
    },
  },
};

export const padAddBankAccount = {
  screenName: 'Add a bank account',
  description:
    'Log in to your bank to connect a Canadian bank account. We never see your password.\n\nIs your account in US dollars? {{addUsdBankAccount}}',
  addUsdBankAccount: 'Add a US dollar bank account',
  button: 'Connect my bank account',
  respCadWarning: 'This RESP can’t take money from a US dollar account.',
  error: {
    title: 'Your bank account wasn’t connected',
    body: 'Your bank didn’t answer, or refused. Please try again in a moment.',
  },
};

export const preAuthorizedDepositForm = {
  screenName: 'Pre-authorized deposit',
  ammountField: { label: 'Amount', subLabel: `From \${{min}} to \${{max}}` },
  frequencyFields: {
    label: 'How often?',
    once: 'Once',
    weekly: 'Weekly',
    biweekly: 'Biweekly',
    monthly: 'Monthly',
  },
  startDateField: {
    label: 'Start date',
    placeholder: 'Select a date',
    subLabel: 'We need 3 business days to set up your deposit.',
  },
  endDateField: { label: 'End date', placeholder: 'Select a date' },
  errors: {
    amount: {
      required: 'Please enter an amount',
      invalidAmount: `Please enter an amount from \${{min}} to \${{max}}`,
    },
    startDate: { required: 'Please select a start date' },
  },
};

export const padManualBankAccountType = {
  screenName: 'US dollar bank account',
  description: 'Whose account is it?',
  bankAccountOptions: {
    personalLabel: 'A personal account',
    corporateLabel: 'A company’s account',
  },
};

export const padManualBankAccountHolder = {
  screenName: 'US dollar bank account',
  description: 'Who holds the account?',
  subDescription: 'Enter the name exactly as it appears on your bank statement.',
  firstNameField: { label: 'First name' },
  middleNameField: { label: 'Middle name' },
  lastNameField: { label: 'Last name' },
  errors: {
    firstName: { required: 'Please enter a first name' },
    lastName: { required: 'Please enter a last name' },
  },
};

export const padManualBankAccountOrganization = {
  screenName: 'US dollar bank account',
  description: 'Which company holds the account?',
  organizationNameField: { label: 'Company name' },
  errors: { organizationName: { required: 'Please enter the company’s name' } },
};

export const padManualBankAccount = {
  screenName: 'US dollar bank account',
  description: 'What are the account’s numbers?',
  financialInstitutionField: {
    label: 'Financial institution',
    highlight: 'Search by name or number',
    pickerTitle: 'Financial institution',
    pickerNoResults: 'No institutions found',
  },
  transitNumberField: { label: 'Transit number' },
  bankAccountNumberField: { label: 'Account number' },
  errors: {
    financialInstitution: { required: 'Please select an institution' },
    transitNumber: {
      required: 'Please enter a transit number',
      min: 'A transit number has 5 digits',
    },
    bankAccountNumber: { required: 'Please enter an account number' },
  },
};

export const padManualBankAccountDocument = {
  screenName: 'US dollar bank account',
  description: 'Which document proves that the account is yours?',
  documentOptions: { voidCheque: 'A void cheque', directDeposit: 'A direct deposit form' },
  errors: {
    documentTypeName: {
      required: 'Please choose a document',
      type: 'This file can’t be used. Please attach a PDF, JPEG, PNG or TIFF file.',
    },
    document: {
      required: 'Please attach your document',
      max: 'Your file is larger than 30 MB',
    },
    uploadDocument: {
      title: 'Your document may not have arrived',
      body: 'Your entries are still here. Please attach your document once more, and try again.',
    },
  },
};
