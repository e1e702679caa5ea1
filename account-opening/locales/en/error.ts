export const error = {
  title: 'Sorry, something went wrong',
  description: 'This might be due to a technical error. Please try again.',
  cta: 'Try again',
  goToBrimvel: 'Go to Brimvel',
  exit: 'Exit',
  closedApplication: {
    title: 'This application is closed',
    description: 'It has already been submitted or discarded.',
    cta: 'Go to my accounts',
  },
};
