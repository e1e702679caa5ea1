export const learnMoreTexts = { label: 'Learn more' };

export const whyWeAskTexts = { label: 'Why are we asking?', buttonTitle: 'Got it' };
