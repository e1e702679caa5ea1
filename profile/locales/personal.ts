import { addressTexts } from './address';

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
    subLabel: 'As it appears on a government-issued ID',
    day: 'Day',
    month: 'Month',
    year: 'Year',
    errors: {
      dateOfBirthRequired: 'Enter your date of birth.',
      dateOfBirthInvalid: 'Enter a valid date of birth.',
      ageOfMajority: 'You need to have reached the age of majority where you live.',
    },
  },
  phone: {
    currentTitle: 'Current phone number',
    phoneTitle: 'New phone number',
    dialogTitle: 'Country',
    hintSearch: 'Search by country',
    emptyMessage: 'We couldn’t find that country.',
    button: 'Next',
    errors: {
      numberRequired: 'Enter your phone number.',
      numberIsSame: 'This is already your phone number. Enter another one.',
      numberValid: 'Enter a valid phone number.',
      countryRefused: 'We can’t accept phone numbers from this country. Enter another one.',
      countryCodeRequired: 'Choose the number’s country.',
    },
    internationalReason: {
      title: 'A number outside Canada',
      description: 'Tell us why you use a phone number from another country.',
      reasonLabel: 'Reason',
      hintTextReason: 'Choose a reason',
      otherReasonLabel: 'Your reason',
      hintTextOtherReason: 'Tell us in a few words',
      errors: {
        reasonRequired: 'Choose a reason.',
        otherReasonRequired: 'Tell us your reason.',
      },
    },
    verificationMethods: {
      title: 'Verify your phone number',
      description: 'How would you like to get your verification code?',
      editPhone: 'Edit phone number',
      textMe: 'Text me',
      textMeDescription: 'We’ll send the code in a text message.',
      callMe: 'Call me',
      callMeDescription: 'We’ll read the code to you.',
      errorMessageRequired: 'Choose how to get your code.',
    },
  },
  marital: {
    label: 'Marital status',
    select: 'Select',
    spouseTitle: 'Spouse information',
    spouseDescription: 'Tell us about your spouse or partner.',
    errors: {
      statusRequired: 'Choose your marital status.',
      spouseFirstNameRequired: 'Enter your spouse’s legal first name.',
      spouseLastNameRequired: 'Enter your spouse’s legal last name.',
      spouseDateOfBirthRequired: 'Enter your spouse’s date of birth.',
      spouseAgeOfMajority: 'Your spouse has to be 18 or older.',
    },
  },
  address: {
    ...addressTexts,
    taxResidentialModal: {
      ...taxesAt('another country'),
      ca: taxesAt('Canada'),
      us: taxesAt('the United States'),
    },
  },
};
