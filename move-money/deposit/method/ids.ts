export const FUNDS = {
  BACK: 'funds-back',
  DESCRIPTION: 'funds-description',
  CARD: { card: 'funds-card', title: 'funds-card-title', subtitle: 'funds-card-subtitle' },
  COMPARE_LINK: 'funds-compare-lik',
  OTHER_TITLE: 'funds-other-title',
  OTHER_CONTAINER: 'funds-other-container',
  OWNERSHIP: 'funds-account-ownership',
} as const;
