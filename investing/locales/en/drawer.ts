export const drawer = {
  menu: 'Menu',
  hiUser: 'Hi, {{user}}',
  settings: 'Settings',
  referralCode: 'Refer a friend',
  helpAndHowTo: 'Help & how to',
  learnMode: 'Learning mode',
  resources: 'Resources',
  aboutInvestmentProducts: 'About investment products',
  contactUs: 'Contact us',
  logOut: 'Log out',
  openNewAccount: 'Open a new account',
  lastLogin: 'Last login: {{when}}',
  disclosure: 'Disclosure',
  currentVersion: 'Version {{version}}',
  goToBrimvel: 'Go to Brimvel',
  accountNotCompleteDialog: {
    title: 'Your account isn’t ready yet',
    body: 'Please wait until account set up in progress is completed',
  },
  errorDialog: {
    title: 'We can’t open this right now',
    body: 'Please try again in a few minutes.',
  },
  kycReviewDialog: {
    title: 'Review your profile first',
    pending: {
      message: 'Your annual profile review is due. Finish it to open a new account.',
      cta: 'Start review',
    },
    inProgress: {
      message: 'You’ve started your annual profile review. Finish it to open a new account.',
      cta: 'Continue review',
    },
  },
  menuItems: { title: 'Investing' },
};
