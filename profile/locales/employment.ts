export const employmentTexts = {
  yes: 'Yes',
  no: 'No',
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
      tellUsMoreOptionRequired: 'Choose what you are affiliated with.',
      affiliationFirmNameRequired: 'Enter the name of the dealer.',
      affiliationFirmNameSpecialCharacters:
        'Use letters, digits, spaces, hyphens, apostrophes, full stops and “&”.',
      affiliationExchangeIDRequired: 'Choose the exchange.',
    },
  },
};
