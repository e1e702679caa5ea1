const mayChange = {
  title: 'What changes when you move',
  subTitle: 'Choose the country in which you live for most of the year.',
};

export const addressTexts = {
  pickerSelectHint: 'Select',
  learnMoreText: 'What does this mean for my account?',
  countryPicker: {
    label: 'Country',
    title: 'Country',
    searchHint: 'Search by country',
    emptyMessage: 'We couldn’t find that country.',
  },
  search: {
    addressSearch: 'Home address',
    searchHint: 'Start typing your address',
    buttonCancel: 'Cancel',
    emptyMessage: 'We couldn’t find that address.',
    failedMessage: 'We couldn’t search just now. Please try again.',
    footerTitle: 'Can’t find your address?',
    footerButton: 'Enter it yourself',
    searchError: 'Find your address, or enter it yourself.',
    buttonSearch: 'Search for an address',
  },
  canadianAddress: {
    inputLabel: {
      streetN: 'Street number',
      streetName: 'Street name',
      streetType: 'Street type',
      direction: 'Direction <i>(optional)</i>',
      unit: 'Unit <i>(optional)</i>',
      city: 'City or town',
      province: 'Province or territory',
      postalCode: 'Postal code',
    },
    errors: {
      countryRequiredError: 'Choose a country.',
      streetNRequiredError: 'Enter the street number.',
      streetNameRequiredError: 'Enter the street name.',
      streetNameInvalidError:
        'Use letters, digits, spaces, hyphens, apostrophes, full stops and “&”.',
      streetTypeRequiredError: 'Choose the street type.',
      cityRequiredError: 'Enter the city or town.',
      cityInvalidError: 'Use letters, digits, spaces, hyphens, apostrophes, full stops and “&”.',
      provinceRequiredError: 'Choose the province or territory.',
      postalCodeRequiredError: 'Enter the postal code.',
      postalCodeInvalidError: 'Enter a valid postal code, such as K1A 0B1.',
    },
  },
  internationalAddress: {
    inputLabel: {
      streetAddress: 'Street address',
      city: 'City or town',
      province: 'State, province or region',
      provinceUS: 'State',
      zipPostalCode: 'ZIP or postal code',
    },
    searchDialogProviceUSA: {
      title: 'State',
      searchHint: 'Search by state',
      emptyMessage: 'We couldn’t find that state.',
    },
    errors: {
      countryRequiredError: 'Choose a country.',
      streetNameRequiredError: 'Enter the street address.',
      streetNameInvalidError:
        'Use letters, digits, spaces, hyphens, apostrophes, full stops and “&”.',
      cityRequiredError: 'Enter the city or town.',
      cityInvalidError: 'Use letters, spaces, hyphens, apostrophes, full stops and “&”.',
      provinceRequiredError: 'Enter the state, province or region.',
      provinceUSRequiredError: 'Choose the state.',
      provinceInvalidError: 'Use letters, spaces, hyphens, apostrophes, full stops and “&”.',
      postalCodeRequiredError: 'Enter the postal code.',
      postalCodeUSRequiredError: 'Enter the ZIP code.',
    },
  },
  confirmationMessage: {
    ...mayChange,
    description: 'If you live outside Canada and the United States:',
    bulletList1: 'some of our products and services may no longer be open to you',
    bulletList2: 'you may have to tell us your tax number in your new country',
    continueButton: 'Continue',
    cancelButton: 'Cancel',
    us: {
      ...mayChange,
      description: 'If you live in the United States:',
      bulletList1: 'you can only trade in some of your accounts',
      bulletList2: 'you can’t open new accounts with us',
      bulletList3: 'you’re usually a US person, so we need your social security number',
    },
    canadian: {
      ...mayChange,
      description: 'If you live in Canada:',
      bulletList1: 'all our accounts are open to you',
      bulletList2: 'you’re usually a resident of Canada for tax purposes',
    },
  },
  learnMore: {
    title: 'Living in another country',
    ca: { title: 'Living in Canada' },
    us: { title: 'Living in the United States' },
  },
};
