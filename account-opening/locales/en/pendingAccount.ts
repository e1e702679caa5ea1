export const pendingAccount = {
  header: 'What your account still needs',
  requiredBadgeLabel: 'Action required',
  error: {
    title: 'We couldn’t load this',
    description: 'Something went wrong on our side. Please try again.',
    button: 'Try again',
  },
  idv: {
    title: 'Verify your identity',
    approvedBadge: 'Verified',
    approvedDescription: 'Thank you. We’ve confirmed that it’s you.',
    firstAttemptDescription:
      'It takes a few minutes. You’ll need a photo ID and a well-lit place to take a selfie.',
    verifyCta: 'Verify identity',
    reviewingDescription:
      'Our team is looking at what you sent. This can take up to 2 business days. You can follow it on our website.',
    processingCta: 'See the status',
    processingDescription: 'We’re verifying your identity. This should only take a few minutes.',
    failedDescription:
      'We couldn’t verify your identity with your phone. Please send us these documents instead.',
    uploadCta: 'Send documents',
  },
  documents: {
    photoID: 'Photo ID',
    proofOfAddressOrFinancial: 'Proof of address or financial document',
    writtenApprovalFromEmployer: 'Written approval from your employer',
    other: 'Requested document',
    open: 'Upload: {{document}}',
  },
  documentItemStatus: {
    completeSingular: 'Document approved',
    completePlural: 'Documents approved',
    rejectedSingular: 'Document not accepted. Please send another one.',
    rejectedPlural: 'Documents not accepted. Please send others.',
    pendingReviewSingular: '{{pendingDocuments}} document in review',
    pendingReviewPlural: '{{pendingDocuments}} documents in review',
  },
  pendingFunds: {
    title: 'Add funds',
    recommendedBadgeLabel: 'Recommended',
    description: {
      completedFunding: `You’ve reached the minimum of \${{minimumFunding, number}} for this account.`,
      zeroBalanceWithMFT: `This account needs at least \${{minimumFunding, number}} before you can start to invest.`,
      zeroBalance: 'Make your first deposit now, so that you can invest as soon as you’re ready.',
      hasNotMetMFT: `Thanks for your deposit. This account needs at least \${{minimumFunding, number}} before you can start to invest.`,
      accountApprovedWithoutMFT: 'Your account is funded and approved. You’re almost there.',
      fundedWithoutMFT: 'Your account is funded. You can invest as soon as it’s approved.',
    },
    balanceLabel: { currency: 'Total in CAD', value: '{{value}}' },
    balanceInfo: { deposited: '{{value}} deposited', remaining: '{{value}} remaining' },
    button: { withBalance: 'Add more funds', default: 'Add funds' },
  },
  requiredDocuments: {
    title: 'Send us your documents',
    approvedBadge: 'Approved',
    descriptionRequired: 'We need these documents before your account is ready.',
    descriptionPendingApproval:
      'Thank you. Our team is looking at your documents. This can take up to 2 business days.',
    descriptionApproved: 'We have all the documents that we need for this account.',
  },
  recommendedActions: {
    badgeLabel: 'Recommended',
    badgeDone: 'Done',
    addContact: 'Add a trusted contact person',
    addParticipant: 'Add a participant to your account',
  },
  pendingIMA: {
    badgePending: 'Pending',
    titlePending: 'We’re preparing your agreement',
    descriptionPending:
      'A portfolio manager is looking at your portfolio. We’ll email you as soon as your investment management agreement is ready to sign.',
    resumePending: 'Contact us',
    titleReview: 'Your agreement is ready',
    descriptionReview:
      'Review and sign your investment management agreement, so that we can start to invest for you.',
    resumeReview: 'Review and sign',
    dialogTitle: 'Contact us',
    dialogPhone: 'Phone',
    dialogPhoneNumber: '1-800-555-0100',
    dialogEmail: 'Email',
    dialogEmailAddress: 'sorvest@brimvel.example',
    dialogButton: 'Close',
  },
  resumeAccount: {
    title: 'Finish your application',
    description:
      'Your {{productType}} {{accountType}} application is almost done. All that’s left is to sign your documents.',
    resume: 'Continue',
    unsupported: {
      title: 'Continue on our website',
      description:
        'You started your {{productType}} {{accountType}} application on our website. Log in there to finish it.',
    },
  },
  onHold: {
    title: 'This account is on hold',
    description: 'We need to talk to you before we can continue. Please contact us.',
    cta: 'Contact us',
  },
};
