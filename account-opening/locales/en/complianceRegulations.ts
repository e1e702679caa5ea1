export const complianceRegulations = {
  quebecResident: {
    title: 'Do you live in Quebec?',
    description:
      'It looks like you’re connecting from Quebec. We ask because we open accounts for people who live there in another way.',
    confirm: 'Yes, I live in Quebec',
    refuse: 'No, I live somewhere else',
  },
  quebecRestriction: {
    title: 'Continue on our website',
    description:
      'If you live in Quebec, you can’t open an account in the app. Log in to our website to go on in French.',
    link: 'Log in to our website',
  },
};
