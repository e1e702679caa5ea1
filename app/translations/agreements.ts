export const agreementsLocales = {
  en: {
    privacyAgreement: {
      title: 'Our Privacy Agreement',
      footer: {
        message: 'Scroll down to accept',
        agreeButton: 'I agree',
        skipButton: 'Skip for now',
      },
    },
    CASL: {
      title: 'Please agree to receive personalized communications from us',
      footer: { agreeButton: 'Agree and continue', skipButton: 'Skip for now' },
    },
  },
};
