export const drawer = {
  menu: 'Menu',
  hiUser: 'Hi, {{user}}',
  settings: 'Settings',
  referralCode: 'Refer a friend',
  helpAndHowTo: 'Help & how-to',
  learnMode: 'Education mode',
  resources: 'Resources',
  aboutInvestmentProducts: 'About investment products',
  contactUs: 'Contact us',
  logOut: 'Log out',
  openNewAccount: 'Open a new account',
  lastLogin: 'Last login: {{when}}',
  disclosure: 'Disclosure',
  currentVersion: 'TolvarMobile {{version}}',
  goToBrimvel: 'Go to Brimvel',
  accountNotCompleteDialog: {
    title: 'Please wait until account set up in progress is completed',
    body: 'Before you open a new account, the account set up you have in progress needs to be completed.',
  },
  errorDialog: {
    title: 'Sorry, something went wrong',
    body: 'Please go back and try again later.',
  },
  kycReviewDialog: {
    title: 'Please review your Profile',
    pending: {
      message:
        'Before you open a new account, you need to do your annual Profile review and confirm that all of your information is up to date. This is a regulatory requirement.',
      cta: 'Start review',
    },
    inProgress: {
      message:
        'Before you open a new account, you need to finish your annual Profile review and confirm that all of your information is up to date. This is a regulatory requirement.',
      cta: 'Finish review',
    },
  },
  menuItems: { title: 'Investing' },
};
