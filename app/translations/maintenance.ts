export const maintenanceLocales = {
  en: {
    title: 'Sorry, we’re having a technical issue',
    description: 'Our team is working hard to fix the issue right now.',
    thanks: 'Thank you for your patience.',
    callToExecuteOrder: 'To execute an urgent trade, call {{tradeNumber}}',
    accountQuestions: 'For urgent account questions, {{chat}} or ',
    chat: 'chat',
    callNumber: 'call {{questionsNumber}}',
    updateModal: {
      optional: { updateNow: 'Update now', skip: 'Skip' },
      update: 'Update',
    },
    error: {
      service:
        'Some account and trading information isn’t available right now. The issue should be fixed soon.',
      tryAgain: 'Try again',
    },
  },
};
