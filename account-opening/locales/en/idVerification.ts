export const idVerification = {
  photoIdType: {
    backModal: {
      title: 'You can’t go back from here',
      description:
        'We’ve saved everything you’ve entered so far. Verify your identity now, or save your application and finish it later from the menu at the top.',
    },
  },
};
