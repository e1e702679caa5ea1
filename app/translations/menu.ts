export const menuLocales = {
  en: {
    cancel: 'Cancel',
    currentVersion: 'TolvarMobile {{version}}',
    hiUser: 'Hi, {{user}}',
    infoAndSupport: 'Info & support',
    lastLogin: 'Last login: {{when}}',
    logOut: 'Log out',
    items: {
      legal: 'Legal',
      logOut: 'Log out',
      newAccount: 'New account',
      profile: 'Profile',
      settings: 'Settings',
      support: 'Support',
    },
    inProgressAccounts: {
      title: 'Your account is being set up',
      description: 'You can finish setting it up on the Brimvel website.',
      cta: 'Go to Brimvel',
    },
    prompt: {
      button: 'Continue',
      openBrowser: 'Open your browser?',
      webBrowserLeave: 'This link opens outside of TolvarMobile. Would you like to continue?',
    },
    resources: {
      title: 'Resources',
      exploreTitle: 'Explore our platforms',
      exploreSubTitle: 'See what you can do on each one.',
      videoTitle: 'Videos',
      videoSubTitle: 'See how the app works.',
    },
    colourThemeSettings: {
      title: 'Colour theme',
      colourTheme: {
        title: 'Choose how the app looks',
        themeVariants: { light: 'Light', dark: 'Dark', system: 'System' },
      },
    },
    settings: {
      biometric: { screenName: 'Biometrics' },
      device: { screenName: 'Trusted devices' },
      display: { title: 'Display', colourTheme: { screenName: 'Colour theme' } },
      lastLogin: { screenName: 'Last login' },
      legal: { title: 'Legal', legal: 'Legal agreements' },
      menu: { pushNotification: 'Notifications', security: 'Security' },
      pushNotification: {
        title: 'Push notifications',
        subtitle: 'Choose what you want to hear about.',
        screenName: 'Push notifications',
        loadGroupsError:
          'We can’t show your notification settings right now. Please try again later.',
        updateError: 'We couldn’t save your change. Please try again.',
      },
      support: {
        screenName: 'Support',
        learning: { title: 'Learning', resources: 'Resources' },
        shareFeedback: {
          title: 'Share feedback',
          feedback: 'Tell us what you think',
          rateApp: 'Rate the app',
        },
      },
      verification: { screenName: 'Two-step verification' },
    },
  },
};
