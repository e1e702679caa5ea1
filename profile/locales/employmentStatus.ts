const LETTERS = 'Use letters, digits, spaces, hyphens, apostrophes, periods and “&”.';

export const employmentStatusTexts = {
  employmentStatus: 'Employment status',
  tellUsMore: {
    title: 'Tell us about your work',
    jobTitle: {
      input: 'Job title',
      helpTextJobTitle: 'Choose the title that comes closest to yours.',
      dialogTitle: 'Job title',
      searchDialog: 'Search by title',
      dialogEmptyMessage: 'Type a job title to find it.',
      dialogLoadingMessage: 'Searching…',
      dialogNotFindMessage: 'We couldn’t find that title. Try another word.',
      dialogFailedMessage: 'We couldn’t search just now. Please try again.',
    },
    employerName: 'Employer’s name',
    industry: {
      input: 'Type of business',
      dialogTitle: 'Type of business',
      dialogEmptyMessage: 'We couldn’t find that type of business.',
    },
    phoneNumber: 'Work phone number',
    helpTextPhoneNumber: 'We only call it if we can’t reach you otherwise.',
    employerAddress: {
      title: 'Employer’s address',
      searchHint: 'Start typing the address',
      countryPickerLabel: 'Employer’s country',
      updateAddress: 'Update address',
    },
  },
  sourceOfIncome: {
    title: 'Where does your income come from?',
    input: 'Source of income',
    select: 'Select',
    textArea: 'Your source of income',
    hintTextArea: 'Tell us in a few words',
  },
  errors: {
    employmentStatusRequired: 'Choose your employment status.',
    employerNameRequired: 'Enter your employer’s name.',
    employerNameInvalid: LETTERS,
    employerNameMaxLength: 'Use fewer than 60 characters.',
    employerNumberRequired: 'Enter your work phone number.',
    employerSearchError: 'Find your employer’s address, or enter it yourself.',
    jobTitleRequired: 'Choose your job title.',
    typeOfBusinessRequired: 'Choose the type of business.',
    incomeSourceNameRequired: 'Choose your source of income.',
    incomeSourceValueRequired: 'Tell us your source of income.',
    incomeSourceValueValid: 'Use letters, spaces, hyphens and apostrophes.',
  },
};
