const whyWeAskAboutTaxes = {
  title: 'Why we ask about your taxes',
  description:
    'Canada and many other countries tell each other about the accounts of their taxpayers, so the law requires us to find out where you pay taxes.',
};

const whyWeAskForSin = {
  title: 'Why we ask for your SIN',
  description:
    'We need your social insurance number to report your income to the Canada Revenue Agency and to register your accounts. We keep it safe.',
};

/** Where a new client pays taxes in Canada. */
export const taxProfile = {
  residencyTaxes: {
    header: 'Tax residency',
    title: 'Are you a resident of Canada for tax purposes?',
    subTitle: 'You usually are if you live in Canada or have your home here.',
    whyWeAsk: {
      ...whyWeAskAboutTaxes,
      help: 'Not sure? To find out, {{linkText}}.',
      linkText: 'visit the Government of Canada website',
    },
    errors: { required: 'Tell us if you’re a resident of Canada for tax purposes.' },
    changeResidencyDialog: {
      title: 'Are you sure?',
      body: 'You told us that you live in Canada, so you’re usually a resident of Canada for tax purposes.',
      changeTaxResidency: 'Change my answer',
      changeResidentialAddress: 'Change my address',
    },
    noSinChangeAccountDialog: {
      title: 'This account is for residents of Canada',
      body: 'Only residents of Canada for tax purposes can open this account ({{accountName}}).',
      switchAccount: 'Choose another account',
    },
  },
  askSin: {
    header: 'Social insurance number',
    title: 'Do you have a social insurance number?',
    subTitle: 'Your SIN has nine digits.',
    whyWeAsk: whyWeAskForSin,
    errors: { required: 'Tell us if you have a social insurance number.' },
    noSinDialog: {
      title: 'You need a SIN to open an account',
      body: 'You can apply for a social insurance number at Service Canada. We’ve saved your answers, so come back once you have it.',
    },
  },
  inputSin: {
    header: 'Social insurance number',
    title: 'What’s your social insurance number?',
    subTitle: 'Enter all nine digits.',
    whyWeAsk: whyWeAskForSin,
  },
};

/** Where else a new client pays taxes. */
export const taxLegal = {
  taxLegalQuestions: {
    header: 'Other countries',
    title: 'Does any of this apply to you?',
    description: 'Choose all that apply. We’ll ask you for the details.',
    whyWeAsk: whyWeAskAboutTaxes,
    options: {
      isBornInUS: 'I was born in the United States.',
      isPersonUS: 'I’m a US person for tax purposes. Learn more',
      countryCode:
        'I’m a resident of a country other than Canada and the United States for tax purposes. Learn more',
      notAppliesToMe: 'None of this applies to me.',
    },
    errors: {
      selectTheStatements: 'Choose all that apply, or “None of this applies to me.”',
      countryCodeRequired: 'Choose a country.',
      countryCodeUnique: 'You’ve already added this country. Choose another one.',
      tinRequired: 'Enter your tax identification number.',
      tinAbsentReasonCategoryRequired: 'Choose a reason.',
      tinAbsentReasonRequired: 'Tell us your reason.',
    },
    learnMorePersonUS: {
      title: 'Who is a US person?',
      description: 'For tax purposes, you’re usually a US person if you are:',
      list: [
        'a citizen of the United States, wherever you live',
        'a permanent resident of the United States (a green card holder)',
        'somebody who has spent enough days there in the last three years',
      ],
    },
    learnMoreCountryCode: {
      title: 'Residents for tax purposes',
      description:
        'Each country has its own rules, and you can be a resident in several of them at once. You’re usually one where:',
      list: ['you live for most of the year', 'you have your home', 'your family lives'],
    },
    taxLegalInfo: {
      renounced: 'US citizenship renounced',
      socialNumber: 'Social security number (SSN)',
      yes: 'Yes',
      no: 'No',
      countryOfTaxResidency: 'Country',
      taxIdentificationNumber: 'Tax identification number (TIN)',
    },
    bottomSubtitle:
      'By continuing, you certify that what you’ve told us about your tax residency is correct and complete, and that you’ll tell us within 30 days if it changes.',
    deselectDialog: {
      title: 'Does none of this apply to you?',
      description: 'If you continue, we’ll remove the details that you’ve given us.',
      keep: 'Keep my answers',
      deselect: 'Remove them',
    },
    residentialAddressDialog: {
      title: 'Are you sure?',
      body: 'You told us that you live outside Canada, so you usually pay taxes there, too.',
      changeAnswers: 'Change my answers',
      changeResidentialAddress: 'Change my address',
    },
    detailsTitle: 'Tell us more',
    save: 'Save',
  },
  changeResidentialAddress: {
    title: 'Change your address',
    subTitle: 'Enter the address where you live.',
    customErrors: { customSearchInputError: 'Enter your address.' },
  },
};
