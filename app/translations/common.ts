export const commonLocales = {
  en: {
    common: {
      error: {
        general: 'Oops, something went wrong.',
        genericModalError: {
          title: 'Sorry, something went wrong',
          description: 'This might be due to a technical error.\nPlease try again.',
        },
      },
      loading: 'Loading',
      logout: 'Logout',
      prompt: {
        webBrowser:
          'This link opens in a new browser window outside of the TolvarMobile. Would you like to continue?',
      },
      tryAgain: 'Try again',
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
    saveForLater: 'Save for later',
    saveAndFinishLaterModal: {
      title: 'Save and finish later?',
      description: 'If you leave now, you can log in later and continue from where you left off.',
      saveForLater: 'Save for later',
      continueEditing: 'Continue Editing',
    },
  },
};
