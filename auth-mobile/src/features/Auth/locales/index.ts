import { secondStep } from './secondStep';
import { signIn } from './signIn';

const biometricSetup = {
  title: 'Set up {{biometryType}} for quick access',
  body: 'You can use face or fingerprint to access your account, so you don’t need to type your password each time.',
  promptMessage: 'Confirm your identity to set up {{biometryType}}',
  cta: { confirm: 'Set up {{biometryType}}', cancel: 'Skip for now' },
  confirmDialog: {
    title: '{{biometryType}} setup successful',
    body: '{{biometryType}} is now set up and enabled for your Brimvel account. ',
    cta: 'OK',
  },
  errorDialog: {
    title: 'Setup failed',
    body: 'Biometrics is not set up for your Brimvel account',
    cta: 'OK',
  },
  confirmModal: {
    title: 'Turn on biometrics for this user ID?',
    description:
      'You’re already using biometrics for another user ID on this device. \nIf you turn on biometrics for this user ID, they’ll be turned off for the other user ID.',
    ok: 'OK',
    cancel: 'Cancel',
  },
};

const themeVariants = { dark: 'Dark', light: 'Light', system: 'System' };

const en = {
  common: {
    error: {
      connectionIssue: 'No internet connection. Please check your connection and try again.',
      general:
        "Sorry, we're having a technical issue.\n\nThis information isn't available, please try again later.",
    },
    ok: 'OK',
    and: 'and',
    close: 'Close',
    cancel: 'Cancel',
    logoutConfirmationDialog: {
      title: 'Log out of your account?',
      cancelButton: 'Cancel',
      logoutButton: 'Log out',
    },
  },
  biometryType: {
    ios: { touch: 'Touch ID', face: 'Face ID', multiple: 'biometrics' },
    android: { touch: 'Fingerprint scan', face: 'Face scan', multiple: 'biometrics' },
  },
  menu: {
    helpCentre: 'Help centre',
    chatWithUs: 'Chat with us',
    callUs: 'Call us',
    textUs: 'Text us',
    colourTheme: 'Colour theme: {{scheme}}',
    themeVariants,
    feedback: 'Feedback',
    logOut: 'Log out',
  },
  screens: {
    signIn,
    biometricSetup,
    ...secondStep,
    termsOfUse: {
      screenName: 'Terms of use',
      title: 'For Touch ID, Face ID, Face Unlock and Fingerprint',
      cta: { accept: 'Accept', decline: 'Decline' },
      scrollToEnd: 'Go to the end',
    },
    colourThemeSettings: {
      title: 'Colour theme',
      colourTheme: { title: 'Select a theme', themeVariants },
    },
  },
  holidays: {
    newYear: 'New Year’s Day',
    martinLutherKing: 'Martin Luther King Jr. Day',
    presidents: 'Presidents’ Day',
    family: 'Family Day',
    goodFriday: 'Good Friday',
    victoria: 'Victoria Day',
    memo: 'Memorial Day',
    canada: 'Canada Day',
    independenceDay: 'Independence Day',
    civic: 'Civic Holiday',
    labour: 'Labour Day',
    thanksgiving: 'Thanksgiving Day',
    christmasEve: 'Christmas Eve',
    christmas: 'Christmas Day',
    boxing: 'Boxing Day ',
  },
  mda: {
    prompt: {
      title: 'Market data agreements',
      body: "You're missing the Market data agreement. This is free and must be signed before real time data can be displayed in your account.",
      cta: 'Sign',
    },
    success: {
      title: 'Market data activated',
      body: 'Live market data can take a little bit to update. Please refresh the page to access it.',
      cta: 'OK',
    },
    screenBlock: {
      title: 'Signature required',
      description:
        'To continue trading, please sign the market data agreement. It will only take a few minutes.',
      action: 'Sign agreement',
    },
  },
};

export const authLocales = { en };
