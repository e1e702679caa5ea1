const taxesAt = (country: string) => ({
  title: 'Your taxes may change, too',
  description: `Your new address is in ${country}, but your profile doesn’t say that you pay taxes there. Add it, so that both agree.`,
  primaryButtonTitle: 'Update my tax residency',
  secondaryButtonTitle: 'Cancel',
});

export const personalTexts = {
  email: {
    inputLabel: 'Email address',
    emailRequiredError: 'Enter your email address.',
    emailIsSameError: 'This is already your email address. Enter another one.',
    emailError: 'Enter a valid email address, such as name@example.com.',
  },
  verificationCode: 'Verification code',
  verificationCodeErrorRequired: 'Enter the code that we sent you.',
  resendMessage: 'Didn’t get a code?',
  resendValidation: 'You can ask for another one in',
  nameReview: {
    inputFirstName: 'Legal first name',
    inputMiddleName: 'Legal middle name <i>(optional)</i>',
    inputLastName: 'Legal last name',
    inputFirstNameError: 'Enter your legal first name.',
    inputLastNameError: 'Enter your legal last name.',
    firstNameInvalidError: 'Use 2 to 50 letters. Hyphens and apostrophes are fine, too.',
    middleInvalidError: 'Use 2 to 50 letters. Hyphens and apostrophes are fine, too.',
    lastInvalidError: 'Use 2 to 50 letters. Hyphens and apostrophes are fine, too.',
  },
  dateOfBirth: {
    label: 'Date of birth',
    subLabel: 'As it appears on your government-issued ID',
    day: 'Day',
    month: 'Month',
    year: 'Year',
    errors: {
      dateOfBirthRequired: 'Enter your date of birth.',
      dateOfBirthInvalid: 'Enter a valid date of birth.',
      ageOfMajority: 'You have to be of the age of majority where you live.',
    },
  },
  address: {
    taxResidentialModal: {
      ...taxesAt('another country'),
      ca: taxesAt('Canada'),
      us: taxesAt('the United States'),
    },
  },
};
