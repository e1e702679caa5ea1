export const complianceRegulations = {
  quebecResident: {
    title: 'Do you live in Quebec?',
    description:
      'It looks like you’re connecting from Quebec. We ask because people who live there open their accounts on our website.',
    confirm: 'Yes, I live in Quebec',
    refuse: 'No, I live somewhere else',
  },
  quebecRestriction: {
    title: 'Continue on our website',
    description:
      'If you live in Quebec, you can’t open an account in the app. Log in to our website to continue in French.',
    link: 'Log in to our website',
  },
};
