/** What clients are asked about a new account, and what they should know. */
export const accountQuestions = {
  accountUsagePurposeAccount: {
    header: 'Purpose',
    title: 'What will you use your {{accountName}} account for?',
    subTitle: 'Choose all that apply.',
    whyWeAsk: {
      title: 'Why we ask about your plans',
      description:
        'The law requires us to know what an account is for. It also helps us notice if somebody else uses it.',
    },
    options: {
      generalInvestments: 'General investing',
      savForRetirement: 'Saving for retirement',
      saveForEducation: 'Saving for education',
      personalUse: 'Personal use',
      businessInvestments: 'Business investments',
      shortTermSavings: 'Short-term savings, such as for a home',
      longTermSavings: 'Long-term savings, such as for a home',
    },
    requiredError: 'Please choose at least one purpose.',
  },
  accountTradeOptions: {
    header: 'Options trading',
    title: 'Would you like to trade options?',
    subTitle:
      'Options give you the right to buy or sell an investment at a set price. They can lose all of their value.',
    learnMore: {
      title: 'About options',
      description:
        'You can lose everything you pay for an option, and even more with some strategies. Before you decide, {{linkText}}.',
      linkText: 'see how they work',
    },
    requiredError: 'Please choose an answer.',
    optionMessage:
      'You’ll trade options on our web platform. We’ll ask about your experience there before your first trade.',
  },
  caslModal: {
    title: 'About messages from us',
    description:
      'Canada’s anti-spam law (CASL) lets us send you news and offers only if you agree. Messages about your accounts will come either way.',
    optOut: {
      description: 'You can change your mind at any time. Just write to {{linkText}}.',
      linkText: 'unsubscribe@brimvel.example',
    },
    questions: {
      description: 'Do you have any questions? Write to {{linkText}}.',
      linkText: 'privacy@brimvel.example',
    },
  },
  casl: {
    header: 'Messages from us',
    title: 'May we send you news and offers?',
    subTitle: 'By email and text message, about what we think you’d like. Learn more',
    learnMore: 'Learn more',
    error: 'Please choose an answer.',
  },
  consentCommunications: {
    header: 'Communications',
    title: 'How companies can reach you',
    subTitle:
      'Companies whose shares you own may have documents for you. Please read and confirm the following.',
    whyWeAsk: {
      title: 'Why we ask for your consent',
      description:
        'Canadian rules set out how companies may reach the people who own their shares through a broker like us.',
      details: 'The rules are in National Instrument 54-101, Communication with Beneficial Owners.',
      highlightedDetails: 'Communication with Beneficial Owners',
    },
    understandInfo: 'I’ve read and understood how companies communicate with their shareholders.',
    receivingMaterials:
      'I understand that I’ll choose on the next screen which documents I receive from companies.',
    receivingEmails: 'I agree to receive these documents by email.',
    casl: { label: '(Optional) Brimvel may send me news and offers. Learn more' },
    disclosureOfBeneficialOwnership: {
      label: '(Optional) Companies may know that I own their shares. Learn more',
    },
    optional: '(Optional)',
    learnMore: 'Learn more',
    requiredError: 'Please confirm this to continue.',
    disclosureModal: {
      title: 'Sharing who you are',
      description:
        'If you agree, companies whose shares you own can contact you directly. If you don’t, their documents come through us.',
      whatShared: 'What we share',
      sharedItems: {
        1: 'Your name',
        2: 'Your address',
        3: 'Your email address',
        4: 'How many of their securities you own',
        5: 'The language you prefer',
      },
      sharedWith: 'Who we share it with',
      sharedWithDescription:
        'Companies whose securities you own, and those who send documents for them. They may use it only to communicate with their shareholders.',
    },
  },
  securityHolderMaterials: {
    header: 'Documents',
    title: 'Which documents would you like to receive?',
    subTitle: 'Companies send them to the people who own their securities.',
    learnMore: 'Learn about these documents',
    options: {
      all: 'All documents',
      proxy: 'Only documents about voting',
      mandatoryMaterials: 'Only documents that companies have to send',
    },
    requiredError: 'Please choose an answer.',
    moreInfo: {
      title: 'Documents from companies',
      whatIsSecurity: {
        title: 'What’s a security?',
        description: 'An investment that can be traded, such as a stock, a bond or a fund.',
      },
      subTitle: 'What companies send',
      listItems: {
        1: 'Documents about voting',
        2: 'Annual reports and financial statements',
        3: 'Other news for the people who own their securities',
      },
      proxyRelatedMaterialsTitle: 'Documents about voting',
      proxyRelatedMaterialsDescription:
        'They tell you what shareholders will decide at a meeting, and how you can vote without attending.',
      proxyTitle: 'Annual reports and financial statements',
      proxyDescription: 'They tell you how the company is doing, and aren’t part of a vote.',
      howIReceiveMaterialsTitle: 'Other news',
      howIReceiveMaterialsDescription:
        'Companies may send it, but don’t have to. All documents come by email.',
    },
  },
};
