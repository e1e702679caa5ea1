export const financialTexts = {
  financialChangeDialog: {
    title: 'Both amounts are zero',
    description:
      'Your annual income and your liquid assets can’t both be $0. Which one would you like to update?',
    primaryButtonTitle: 'Update annual income',
    secondaryButtonTitle: 'Update liquid assets',
  },
};
