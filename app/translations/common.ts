import { commonLocales as kitLocales } from '@tolvar/common-kit';

const { common, components } = kitLocales;

export const commonLocales = {
  en: {
    common: {
      ...common,
      error: {
        ...common.error,
        genericModalError: {
          title: 'Sorry, something went wrong',
          description: 'This might be due to a technical error.\nPlease try again.',
        },
      },
      prompt: {
        webBrowser:
          'This link opens in a new browser window outside of the TolvarMobile. Would you like to continue?',
      },
      tryAgain: 'Try again',
    },
    components,
    saveForLater: 'Save for later',
    saveAndFinishLaterModal: {
      title: 'Save and finish later?',
      description: 'If you leave now, you can log in later and continue from where you left off.',
      saveForLater: 'Save for later',
      continueEditing: 'Continue Editing',
    },
  },
};
