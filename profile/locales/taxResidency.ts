export const taxResidencyTexts = {
  taxResidentialModal: {
    title: 'Are you sure?',
    description:
      'You live in {{countryName}}, so you’re usually a resident there for tax purposes. Check your answer before you go on.',
    primaryButtonTitle: 'Keep my answer as it was',
    secondaryButtonTitle: 'Change my address',
    ca: {
      title: 'Are you sure?',
      description:
        'You live in Canada, so you’re usually a resident of Canada for tax purposes. Check your answer before you go on.',
      primaryButtonTitle: 'Keep my answer as it was',
      secondaryButtonTitle: 'Change my address',
    },
    us: {
      title: 'Are you sure?',
      description:
        'You live in the United States, so you’re usually a US person for tax purposes. Check your answer before you go on.',
      primaryButtonTitle: 'Keep my answer as it was',
      secondaryButtonTitle: 'Change my address',
    },
  },
  warningAddressReview: {
    title: 'Your address is being reviewed',
    description:
      'We’re still reviewing your new address. You can update your tax residency as soon as that’s done.',
    button: 'OK',
  },
};
