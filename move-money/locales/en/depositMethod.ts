export const depositMethod = {
  cancelWarningModal: {
    title: 'Cancel your {{method}}?',
    visaDirect: 'debit card deposit',
    pad: 'pre-authorized deposit',
    body: 'What you’ve entered so far won’t be saved.',
    keepButton: 'Keep going',
    cancelButton: 'Cancel deposit',
  },
};
