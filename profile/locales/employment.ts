import { employmentStatusTexts } from './employmentStatus';

export const employmentTexts = {
  yes: 'Yes',
  no: 'No',
  searchJobTitle: 'Search for your job title',
  pickerSelectHint: 'Select',
  status: employmentStatusTexts,
  affiliation: {
    description: 'Are you affiliated with a securities dealer or a stock exchange?',
    tellUsMore: {
      description: 'What are you affiliated with?',
      securityDealer: 'A securities dealer',
      stockExchange: 'A stock exchange',
      inputHint: 'Name of the dealer',
      dialogHint: 'Choose an exchange',
      dialogTitle: 'Stock exchange',
      dialogSearchHint: 'Search by name',
      dialogEmptyMessage: 'We couldn’t find that exchange.',
    },
    errors: {
      tellUsMoreOptionRequired: 'Choose a dealer or an exchange.',
      affiliationFirmNameRequired: 'Enter the name of the dealer.',
      affiliationFirmNameSpecialCharacters:
        'Use letters, digits, spaces, hyphens, apostrophes, periods and “&”.',
      affiliationExchangeIDRequired: 'Choose the exchange.',
    },
  },
  politicallyExposed: {
    description:
      'Are you, or is a close relative or associate, a politically exposed person or the head of an international organization?',
    add: 'Add another person',
    remover: 'Remove',
    pepForm: {
      name: { label: 'Full name' },
      reason: {
        label: 'Reason',
        helpText: 'The office, the organization, and how this person is related to you',
      },
      sourceOfFunds: { label: 'Source of the funds in your accounts' },
      sourceOfWealth: { label: 'Source of wealth' },
      errors: {
        politicallyExposedNameRequired: 'Enter the person’s name.',
        politicallyExposedReasonRequired: 'Enter the reason.',
        politicallyExposedSourceOfFundsRequired: 'Enter the source of the funds.',
        politicallyExposedSourceOfWealthRequired: 'Enter the source of wealth.',
      },
    },
  },
  reportingInsider: {
    description: 'Are you a reporting insider or a significant shareholder of a public company?',
    TellUsMore: {
      symbol: {
        label: 'Symbol',
        hintText: 'Search for a symbol',
        dialogTitle: 'Company',
        dialogHint: 'Search by symbol or name',
        dialogEmptyMessage: 'Type a symbol or a name to find the company.',
        dialogLoadingMessage: 'Searching…',
        dialogNotFindMessage: 'We couldn’t find that company.',
        dialogFailedMessage: 'We couldn’t search just now. Please try again.',
      },
      company: { label: 'Company' },
      role: { label: 'Your role', hintText: 'Select' },
      add: 'Add a company',
      errors: {
        symbolRequiredError: 'Choose the company.',
        symbolUniqueError: 'You’ve already added this company with the same role.',
        roleRequiredError: 'Choose your role.',
        roleUniqueError: 'Choose another role, or remove this company.',
      },
    },
  },
};
