export const banners = {
  annualProfileReview: {
    pending: {
      header: 'It’s time for your annual Profile review',
      message:
        'You have {{daysLeft}} {{unit}} left to do your annual Profile review. Please take a moment to confirm that all of your information is up to date. This is a regulatory requirement.',
      review: 'Start review',
    },
    inProgress: {
      header: 'Please finish your annual Profile review',
      message:
        'You have {{daysLeft}} {{unit}} left to finish your annual Profile review. This is a regulatory requirement.',
      review: 'Finish review',
    },
    overdue: {
      header: '{{name}}, please complete your annual Profile review',
      headerWithoutName: 'Please complete your annual Profile review',
      p1: 'The deadline to complete your annual Profile review has passed.',
      p2: 'We ask for this review because we’re required by industry regulations to make sure that your account information is current.',
      p3: 'Please look over your Profile and confirm that everything is up to date.',
      cta: { start: 'Start review', finish: 'Finish review' },
    },
  },
};
