/** What the profile's own screens say, as the group "profile" of the shell's texts. */
export const engineProfileLocales = {
  en: {
    annualReview: {
      Personal: 'Personal',
      Employment: 'Employment',
      Financial: 'Financial',
      Citizenship: 'Citizenship and tax residency',
      Overall: 'Final review',
    },
    personal: { resendButton: 'Send a new code' },
  },
};
