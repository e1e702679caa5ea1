/** Dialogs on instant deposits, whatever the method. */
export const interacDialogs = {
  buttons: { goToHistory: 'Go to history' },
};
