export const welcomeLocales = {
  en: {
    cta: 'Get started',
    welcomeText: {
      welcome: {
        title: 'Welcome to TolvarMobile',
        welcomeTitle: 'Welcome to \nTolvarMobile',
        description: "Trade, research, and track your investments while you're on the go.",
        openAccountQuestion: 'Don’t have a Brimvel user ID?',
        openAccountButton: 'Open an account',
        logIn: 'Log in',
        tolvarMobile: 'TolvarMobile',
      },
      trade: {
        title: 'Trade from anywhere',
        description:
          'Use real-time pricing to place trades and manage orders in your self-directed accounts.',
      },
      invest: {
        title: 'Invest with ease',
        description:
          'Grow your wealth with a Sorvest portfolio that’s designed by an expert and managed for you.',
      },
      learn: {
        title: 'Learn as you go',
        description:
          'Become a more knowledgeable trader using the helpful explanations in education mode.',
      },
      protect: {
        title: 'Protect your money',
        description:
          'Invest confidently knowing that your accounts are encrypted and securely stored.',
      },
    },
    getStarted: {
      title: 'Do you already have a Brimvel account?',
      logIn: {
        title: 'Yes, log in',
        info: 'Use your username and password to log in to your existing Brimvel account.',
      },
      signIn: {
        title: 'No, open an account',
        info: 'Get started by creating your profile and opening your first account.',
      },
      prompt: {
        title: 'Open an account',
        body: 'Learn about the self-directed accounts you can currently open on this app.',
        footer: 'To open another account type, go to the ',
        footerLink: 'Brimvel account selection page',
        ok: 'Go to Brimvel website',
        cancel: 'Cancel',
      },
    },
  },
};
