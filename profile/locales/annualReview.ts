/** The annual review of the profile, and what reminds the client of it. */
export const annualReviewTexts = {
  annualReview: {
    Personal: 'Personal',
    Employment: 'Employment',
    Financial: 'Financial',
    Citizenship: 'Citizenship and tax residency',
    Overall: 'Final review',
    confirmButton: {
      default: 'Confirm and continue',
      final: 'Finish review',
      finalLoading: 'Finishing',
    },
    doneModal: {
      title: 'Thank you {{userName}}',
      message: 'Your profile is up to date. We’ll ask you to review it again in a year.',
      button: 'Go to home',
    },
  },
  overallSection: {
    personalInfoConfirmation:
      'I have reviewed my profile, and what it says about me is complete and true.',
    additionalParticipantsConfirmation:
      'I have reviewed the <b>other participants of my accounts</b>, and they are up to date.',
    thirdPartyUsageConfirmation:
      'Nobody else uses my accounts, or tells me how to use them, other than those I told you about.',
    requiredError: 'Confirm this to finish your review.',
    trustedContact: {
      title: 'Trusted contact person',
      text: 'You can name somebody we may call if we’re worried about you or your accounts.',
      textLink: 'Learn more',
      button: 'Open the form',
    },
    trustedContactDrawer: {
      title: 'Trusted contact person',
      firstSentence:
        'A trusted contact person is somebody you know well, such as a relative or a close friend.',
      secondSentence:
        'We may get in touch with them if we can’t reach you, or if we think that somebody is taking advantage of you.',
      thirdSentence:
        'They can’t see your accounts, and they can’t trade or move money. We tell them no more than we have to.',
      fourthSentence:
        'It’s up to you whether you name somebody, and you can change it at any time.',
      button: 'Got it',
      formFileName: 'Trusted contact person.pdf',
    },
    consentMessage:
      'By finishing your review, you confirm the information in your profile and agree that we use it to serve your accounts.',
  },
  profileReview: {
    title: ', it’s time for your annual Profile review',
    firstParagraph:
      'Once a year, regulators require us to check with you that your profile is still up to date.',
    secondParagraph:
      'Look through your personal information, your work, your finances and your taxes, and change what is different now.',
    thirdParagraph:
      'It takes a few minutes. You can leave at any time and pick up later where you left off.',
    startReviewButton: 'Start review',
    finishReviewButton: 'Finish review',
  },
  warningBoxAnnualReview: {
    title: 'It’s time for your annual Profile review',
    titleFinish: 'Please finish your annual Profile review',
    description: 'You have {{days}} {{dayLabel}} left to do it. It takes a few minutes.',
    descriptionFinish: 'You have {{days}} {{dayLabel}} left to finish it.',
    daySingular: 'day',
    dayPlural: 'days',
    dismiss: 'Dismiss',
    startReview: 'Start review',
    finishReview: 'Finish review',
  },
};
