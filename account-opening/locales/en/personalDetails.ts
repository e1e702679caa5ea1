export const maritalStatus = {
  header: 'Marital status',
  title: 'What is your marital status?',
  whyWeAsk: {
    title: 'Why we ask for your marital status',
    description:
      'The law requires us to know it. With some accounts, your spouse has rights too, or can be named as a beneficiary.',
  },
  error: 'Choose your marital status.',
};

export const spousesInformation = {
  header: 'Spouse',
  title: 'Who is your spouse?',
  description: 'Enter the name and date of birth of your spouse or partner.',
};
