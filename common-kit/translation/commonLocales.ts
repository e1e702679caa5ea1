import { nameTexts } from './nameTexts';

/** The kit's own English texts. The app adds to them in its namespace "common". */
export const commonLocales = {
  common: {
    error: { general: 'Oops, something went wrong.' },
    loading: 'Loading',
    logout: 'Logout',
    prompt: {
      webBrowser:
        'This link opens in a new browser window outside of the Brimvel app. Would you like to continue?',
    },
    continue: 'Continue',
    cancel: 'Cancel',
    ok: 'Ok',
    done: 'Done',
    and: 'and',
    pleaseSelect: 'Please select',
    selectItem: 'Select an item...',
    time: {
      month: 'Month',
      months: 'Months',
      year: 'Year',
      today: 'Today',
      yesterday: 'Yesterday',
    },
  },
  components: {
    refreshControl: { updated: 'As of {{time}}' },
    phoneInput: { showPassword: 'Show password' },
  },
};

const { common, components } = commonLocales;

/** All of the namespace "common", as the app registers it. */
export const commonTexts = {
  common: {
    ...common,
    error: {
      ...common.error,
      genericModalError: {
        title: 'Sorry, something went wrong',
        description: 'This might be due to a technical error.\nPlease try again.',
        offline: 'You’re offline. Try again once you’re connected.',
      },
    },
    prompt: {
      webBrowser:
        'This link opens in a new browser window outside of the TolvarMobile. Would you like to continue?',
    },
    loadFailed: 'This information isn’t available right now.',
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
};

/** Texts that every package may use. */
export const COMMON = nameTexts(commonTexts, 'common:');
