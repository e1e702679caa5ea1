export const modals = {
  help: {
    title: 'Help',
    options: {
      call: { label: 'Call us' },
      text: { label: 'Text us' },
      help: { label: 'Visit our help centre', description: 'Find answers to common questions' },
      chat: { label: 'Chat with us', description: 'Get help from one of our agents' },
    },
  },
  discardApplication: {
    title: 'Discard this application?',
    description:
      'Your application will be deleted, and this can’t be undone. Your profile stays as it is.',
    discarding: 'Discarding',
    confirmCta: 'Discard application',
    cancelCta: 'Keep application',
  },
  saveAndFinishLater: {
    title: 'Save and finish later?',
    description:
      'We’ll keep your answers, but may ask you for the last ones again. You can continue from your home screen.',
    confirmCta: 'Save and exit',
    cancelCta: 'Keep going',
  },
  changeAccountType: {
    title: 'Change your account type?',
    description:
      'You’ve already started an application for another account type. If you change it, that application will be deleted.',
    confirmCta: 'Change account type',
    cancelCta: 'Keep account type',
  },
  changeProductType: {
    title: 'Change your product?',
    description:
      'You’ve already started an application for another product. If you change it, that application will be deleted.',
    confirmCta: 'Change product',
    cancelCta: 'Keep product',
  },
  sorvAlreadyInProgress: {
    title: 'You’ve already started an application',
    description:
      'Your Sorvest {{accountTypeName}} application isn’t finished yet. Finish or discard it before you start another one.',
    unsupportedDescription:
      'Your Sorvest {{accountTypeName}} application isn’t finished yet. Log in to our website to continue with it.',
    finish: 'Finish application',
    discard: 'Discard application',
    resume: 'Continue on the website',
    dialog: {
      title: 'Discard this application?',
      body: 'Your application will be deleted, and this can’t be undone. Your profile stays as it is.',
      discard: 'Discard application',
      keep: 'Keep application',
    },
  },
};
