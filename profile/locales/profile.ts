/** What the forms of the profile say, wherever they are shown. */
export const profileLocales = {
  en: {
    save: 'Save',
    saving: 'Saving',
  },
};
