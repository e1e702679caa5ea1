export const documentsManager = {
  common: {
    choosePhoto: 'Choose a photo',
    chooseFile: 'Choose a file',
    cancel: 'Cancel',
    alertTitle: 'This file is too large',
    alertBody: 'Files can be up to 30 MB. Please choose a smaller one.',
    alertCancel: 'Cancel',
    alertTryAgain: 'Try again',
    hasDocumentsBody:
      'This is what you’ve sent us so far. Our team looks at each document, which can take up to 2 business days.',
    uploadDocumentsText: 'Uploaded: {{documentName}}',
    defaultDocumentName: 'documents',
    uploadedDate: 'Uploaded on',
    noneUploadCta: 'Upload document',
    anotherUploadCta: 'Upload another document',
    doneCta: 'Done',
    headerBottomSheet: 'What would you like to upload?',
    loadingTitle: 'Uploading your document',
  },
  documentTypes: {
    photoID: 'Photo ID',
    proofOfAddressOrFinancial: 'Proof of address or financial document',
    writtenApprovalFromEmployer: 'Written approval from your employer',
  },
  photoID: {
    noneHeader: 'Upload a photo ID',
    noneBody:
      'Your driver’s licence, passport or provincial ID card will do. It has to be valid, and all four corners have to be in the picture.',
  },
  proofOfAddressOrFinancial: {
    noneHeader: 'Upload a proof of address or a financial document',
    noneBody:
      'A utility bill, a lease, a bank statement or a tax assessment will do. It has to show your name, and be no older than a year.',
  },
  writtenApprovalFromEmployer: {
    noneHeader: 'Upload the approval from your employer',
    noneBody:
      'Your employer has to approve your account. Please send us their letter, dated and signed.',
  },
  badge: { pendingReview: 'In review', rejected: 'Not accepted', approved: 'Approved' },
  bottomSheetLabels: {
    address: 'Proof of address',
    financial: 'Financial document',
    other: 'Another document',
  },
  trustedContactPerson: {
    header: 'Add a trusted contact person',
    body: 'This is somebody we can turn to when we can’t reach you, or when we’re worried about you. They can’t see your accounts or make decisions about them.',
    downloadHeader: '1. Fill out the form',
    downloadBody: 'Download the form, fill it out and sign it.',
    downloadCta: 'Download form',
    uploadHeader: '2. Send it to us',
    uploadBody: 'Upload the form as a photo or a file.',
    uploadCta: 'Upload form',
  },
};
