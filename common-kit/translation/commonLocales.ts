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
