export const pendingApplication = {
  title: 'Finish your application',
  description:
    'You’ve started a {{productType}} {{accountType}} application. Pick up where you left off.',
  continue: 'Continue',
  discard: 'Discard application',
  unsupported: {
    title: 'Continue on our website',
    description:
      'You’ve started a {{productType}} {{accountType}} application. {{descriptionBottom}}',
    descriptionBottom: 'The app can’t open it, so please log in to our website to finish it.',
  },
  discardError: {
    title: 'Your application may still be open',
    body: 'Something went wrong on our side. Please try again.',
    cta: 'Try again',
  },
  discardConfirmation: {
    discard: 'Discard application',
    keep: 'Keep application',
    one: {
      title: 'Discard this application?',
      body: 'Your application will be deleted. Your profile stays as it is, and you can start another application at any time.',
    },
    many: {
      title: 'Discard this application?',
      body: 'Your application will be deleted. Your profile and your other accounts stay as they are.',
    },
    sorv: {
      title: 'Discard your Sorvest application?',
      body: 'Your application will be deleted, your questionnaire too. Your profile and your other accounts stay as they are.',
    },
  },
};
