export const loading = {
  subTitle: 'This should only take a moment.',
  prepareAgreements: 'Preparing your agreements',
  savingDocuments: 'Saving your documents',
};
