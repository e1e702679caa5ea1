export const banners = {
  annualProfileReview: {
    pending: {
      header: 'Review your profile',
      message: 'You have {{daysLeft}} {{unit}} left to confirm that your details are up to date.',
      review: 'Review profile',
    },
    inProgress: {
      header: 'Finish your profile review',
      message: 'You have {{daysLeft}} {{unit}} left to finish what you started.',
      review: 'Continue review',
    },
    overdue: {
      header: '{{name}}, your profile review is overdue',
      p1: 'We’re required to keep your details up to date.',
      p2: 'Until you finish the review you can’t open new accounts.',
      p3: 'It takes about five minutes.',
      cta: { start: 'Start review', finish: 'Finish review' },
    },
  },
};
