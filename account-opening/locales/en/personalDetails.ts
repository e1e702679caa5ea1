export const maritalStatus = {
  header: 'Marital status',
  title: 'What is your marital status?',
  whyWeAsk: {
    title: 'Why we ask for your marital status',
    description:
      'The law asks us to know it. For some accounts your spouse has rights, too, or can be named in them.',
  },
  error: 'Choose your marital status.',
};

export const spousesInformation = {
  header: 'Spouse',
  title: 'Who is your spouse?',
  description: 'Enter the name and the date of birth of your spouse or partner.',
};
