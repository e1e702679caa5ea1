export const learnMoreTexts = { label: 'Learn more' };

export const whyWeAskTexts = {
  label: 'Why are we asking?',
  buttonTitle: 'Got it',
  internationalPhoneNumber: {
    title: 'Why we ask about a number abroad',
    paragraph:
      'Canadian rules ask us to know our clients. A phone number in another country can be a sign that you live or pay taxes there, so we ask for the reason.',
  },
  marital: {
    title: 'Why we ask about your marital status',
    paragraph:
      'Your marital status helps us understand your financial situation. Regulators ask us to keep it up to date, with your spouse’s name where you have one.',
  },
};
