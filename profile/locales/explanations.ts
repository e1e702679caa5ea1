export const learnMoreTexts = {
  label: 'Learn more',
  personUS: {
    title: 'Who is a US person?',
    description: 'For tax purposes, you’re usually a US person if you are:',
    bulletList1: 'a citizen of the United States, wherever you live',
    bulletList2: 'a permanent resident of the United States (a green card holder)',
    bulletList3: 'somebody who has spent enough days there in the last three years',
  },
};

export const whyWeAskTexts = {
  label: 'Why are we asking?',
  buttonTitle: 'Got it',
  internationalPhoneNumber: {
    title: 'Why we ask about a number abroad',
    paragraph:
      'Canadian rules ask us to know our clients. A phone number in another country can be a sign that you live or pay taxes there, so we ask for the reason.',
  },
  affiliation: {
    title: 'Why we ask about affiliations',
    paragraph:
      'People who work for a dealer or an exchange may know more than others, so special rules hold for their accounts.',
    secondParagraph: 'We may have to tell your employer that you have an account with us.',
  },
  annualIncome: {
    title: 'Why we ask about your income',
    paragraph:
      'Regulators ask us to know our clients, so that we can tell if an investment suits them.',
  },
  netWorth: {
    title: 'Why we ask about your net worth',
    paragraph:
      'What you own and owe shows how much risk you can afford. Regulators ask us to keep it up to date.',
  },
  taxResidency: {
    title: 'Why we ask about your taxes',
    paragraph: 'Canadian law asks us to know where each client pays taxes.',
    secondParagraph: 'If you live in Canada, you’re usually a resident of Canada for tax purposes.',
    thirdParagraph: 'If you’re not sure, read about',
    link: 'your residency status',
  },
  sinNumber: {
    title: 'Why we ask for your SIN',
    paragraph:
      'We put your social insurance number on the tax slips that we send to you and to the government. We never show all of it again.',
  },
  bornInUStaxResidency: {
    title: 'Why we ask where you were born',
    paragraph: 'The United States tax their citizens wherever they live.',
    secondParagraph:
      'Who was born there is usually a citizen, and we have to report their accounts.',
  },
  UsPersontaxResidency: {
    title: 'Why we ask if you’re a US person',
    paragraph: 'Canada has agreed to tell the United States about accounts of US persons.',
    secondParagraph: 'Your answer also decides how much tax is withheld from US income.',
  },
  marital: {
    title: 'Why we ask about your marital status',
    paragraph:
      'Your marital status helps us understand your financial situation. Regulators ask us to keep it up to date, with your spouse’s name where you have one.',
  },
};
