import { politicallyExposedTexts } from './politicallyExposed';

export const learnMoreTexts = {
  label: 'Learn more',
  politicallyExposed: politicallyExposedTexts,
  reportingInsider: {
    title: 'Insiders of a company',
    accordion1: {
      title: 'Who is a reporting insider?',
      body: 'You’re usually one if you’re a director or a senior officer of a public company, or if you often learn important facts about it before others do.',
    },
    accordion2: {
      title: 'Who is a significant shareholder?',
      body: 'You’re one if you hold or control more than 10% of the voting shares of a public company.',
    },
  },
  taxResidency: {
    title: 'Residents for tax purposes',
    description:
      'Each country has its own rules. You’re usually a resident for tax purposes where you live for most of the year or have your home, and you can be one in several countries at once.',
  },
  internationalTaxResidency: {
    title: 'Tax identification numbers',
    paragraph:
      'A TIN is the number that a country uses to identify its taxpayers. You can often find it on your tax return or identity card.',
    paragraph2: 'To see what it looks like in your country, visit',
    link: 'the guide to tax numbers',
  },
  personUS: {
    title: 'Who is a US person?',
    description: 'For tax purposes, you’re usually a US person if you are:',
    bulletList1: 'a citizen of the United States, wherever you live',
    bulletList2: 'a permanent resident of the United States (a green card holder)',
    bulletList3: 'somebody who has spent enough days there in the last three years',
  },
};

export const whyWeAskTexts = {
  label: 'Why do we ask?',
  buttonTitle: 'Got it',
  address: {
    title: 'Why we ask for your address',
    paragraph: 'Canadian law requires us to know where each client lives.',
    paragraph2:
      'Your address also decides which products we can offer you, and where you pay taxes.',
  },
  employmentStatus: {
    title: 'Why we ask about your work',
    paragraph:
      'Regulators require us to know our clients, so that we can tell if an investment suits them.',
    secondParagraph: 'What you do also tells us how steady your income is.',
    thirdParagraph: 'Your employer’s name shows us if special rules apply to your accounts.',
    fourthParagraph: 'We don’t tell your employer that you have an account with us.',
  },
  politicallyExposed: {
    title: 'Why we ask about public offices',
    paragraph:
      'Canadian law requires us to find out if a client holds an important public office, or is close to somebody who does, and where their money comes from.',
  },
  reportingInsider: {
    title: 'Why we ask about insiders',
    paragraph: 'Insiders may know more about a company than others do.',
    secondParagraph:
      'Regulators require us to mark their orders for its shares, so we need to know the company.',
  },
  internationalTaxResidency: {
    title: 'Why we ask about other countries',
    paragraph:
      'Canada and many other countries tell each other about the accounts of their taxpayers.',
  },
  internationalPhoneNumber: {
    title: 'Why we ask about a number abroad',
    paragraph:
      'Canadian rules require us to know our clients. A phone number in another country can be a sign that you live or pay taxes there, so we ask for the reason.',
  },
  affiliation: {
    title: 'Why we ask about affiliations',
    paragraph:
      'People who work for a dealer or an exchange may know more than others, so special rules apply to their accounts.',
    secondParagraph: 'We may have to tell your employer that you have an account with us.',
  },
  annualIncome: {
    title: 'Why we ask about your income',
    paragraph:
      'Regulators require us to know our clients, so that we can tell if an investment suits them.',
  },
  netWorth: {
    title: 'Why we ask about your net worth',
    paragraph:
      'What you own and owe shows how much risk you can afford. Regulators require us to keep it up to date.',
  },
  taxResidency: {
    title: 'Why we ask about your taxes',
    paragraph: 'Canadian law requires us to know where each client pays taxes.',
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
    paragraph: 'The United States taxes its citizens wherever they live.',
    secondParagraph:
      'Anybody born there is usually a citizen, and we have to report their accounts.',
  },
  UsPersontaxResidency: {
    title: 'Why we ask if you’re a US person',
    paragraph: 'Canada has agreed to tell the United States about accounts of US persons.',
    secondParagraph: 'Your answer also decides how much tax is withheld from US income.',
  },
  marital: {
    title: 'Why we ask about your marital status',
    paragraph:
      'Your marital status helps us understand your financial situation. Regulators require us to keep it up to date, with your spouse’s name where you have one.',
  },
};
