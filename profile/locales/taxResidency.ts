export const taxResidencyTexts = {
  yes: 'Yes',
  no: 'No',
  taxResidentialModal: {
    title: 'Are you sure?',
    description:
      'You live in {{countryName}}, so you’re usually a resident there for tax purposes. Check your answer before you continue.',
    primaryButtonTitle: 'Keep my answer as it was',
    secondaryButtonTitle: 'Change my address',
    ca: {
      title: 'Are you sure?',
      description:
        'You live in Canada, so you’re usually a resident of Canada for tax purposes. Check your answer before you continue.',
      primaryButtonTitle: 'Keep my answer as it was',
      secondaryButtonTitle: 'Change my address',
    },
    us: {
      title: 'Are you sure?',
      description:
        'You live in the United States, so you’re usually a US person for tax purposes. Check your answer before you continue.',
      primaryButtonTitle: 'Review my US tax status',
      secondaryButtonTitle: 'Change my address',
    },
  },
  canadianTaxResidency: {
    title: 'Your taxes in Canada',
    description: 'Are you a resident of Canada for tax purposes?',
    sinTitle: 'Social insurance number',
    sinDescription: 'We need your number to report your income and to register your accounts.',
    sinLabel: 'Social insurance number (SIN)',
    sinConsent: 'I agree that my SIN may also be used to tell me apart from other clients.',
    sinConsentOptional: '(optional)',
    sinRequired: 'Enter your social insurance number.',
    sinInvalid: 'Enter a valid social insurance number.',
  },
  bornInUS: {
    description: 'Were you born in the United States?',
    renouncedTitle: 'Have you renounced your US citizenship?',
    renouncedRequired: 'Tell us if you have renounced your US citizenship.',
    ssnTitle: 'Social security number',
    ssnLabel: 'Social security number (SSN)',
    ssnRequired: 'Enter your social security number.',
    ssnInvalid: 'Enter all nine digits of your social security number.',
  },
  personUS: {
    headerUpdateTitle: 'Your taxes in the United States',
    description: 'Are you a US person for tax purposes?',
    modal: {
      title: 'Have you renounced your US citizenship?',
      description:
        'You were born in the United States, so you’re usually a US person for tax purposes unless you have renounced your citizenship.',
      buttonPrimaryTitle: 'Yes, I have renounced it',
      buttonSecondaryTitle: 'No, I’m a US person',
    },
  },
  international: {
    headerTitle: 'Your taxes in other countries',
    description:
      'Are you a resident of a country other than Canada and the United States for tax purposes?',
    countryList: {
      title: 'Where do you pay taxes?',
      countryPicker: {
        label: 'Country',
        title: 'Country',
        hitInput: 'Search by country',
        emptyMessage: 'We couldn’t find that country.',
      },
      inputLabel: {
        tin: 'Tax identification number (TIN)',
        reasonSelect: 'Reason',
        reasonSelectHint: 'Select',
      },
      hasTin: 'Do you have a tax identification number (TIN) there?',
      otherReason: { label: 'Your reason', placeholder: 'Tell us in a few words' },
      add: 'Add another country',
      remove: 'Remove',
      errors: {
        countryCodeRequired: 'Choose a country.',
        countryCodeUnique: 'You’ve already added this country. Choose another one.',
        hasTinRequired: 'Tell us if you have a number.',
        tinRequired: 'Enter your tax identification number.',
        tinAbsentReasonCategoryRequired: 'Choose a reason.',
        tinAbsentReasonRequired: 'Tell us your reason.',
        tinMinValue: 'Enter at least 5 characters.',
        tinMaxValue: 'Enter 50 characters at most.',
        tinAbsentReasonMinValue: 'Enter at least 5 characters.',
        tinAbsentReasonMaxValue: 'Enter 250 characters at most.',
      },
    },
  },
  warningAddressReview: {
    title: 'Your address is being reviewed',
    description:
      'We’re still reviewing your new address. You can update your tax residency as soon as that’s done.',
    button: 'OK',
  },
};
