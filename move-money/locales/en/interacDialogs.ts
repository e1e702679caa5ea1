/** Dialogs on instant deposits, whatever the method. */
export const interacDialogs = {
  generalIssue: {
    title: 'Something went wrong',
    description: 'Please try again in a moment.',
  },
  buttons: { goToHistory: 'Go to history' },
};
