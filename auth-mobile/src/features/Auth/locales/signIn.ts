/** The number that the lock-out message dials when it is pressed. */
const SERVICE_NUMBER = '1-800-555-0100';

const errors = {
  biometricsNotAvailable: {
    title: 'Set up your {{biometryType}}',
    message:
      'You can set up your {{biometryType}} in your device settings. For now please log in using your user ID and password.',
  },
  biometricsWasChanged: {
    title: 'It looks like your {{biometryType}} was changed',
    message:
      'Please log in using your user ID and password. You can set up your {{biometryType}} after you log in.',
  },
  verifyNetwork: {
    title: 'Sorry, something went wrong',
    message:
      'It looks like your network is unavailable at the moment. Please check your data or Wi-Fi connection.',
  },
  biometricsNotWorking: {
    title: 'It looks like your {{biometryType}} isn’t working on this device',
    message:
      'For now please log in using your user ID and password. You can set up your {{biometryType}} after you log in.',
  },
  forceUsePassword: {
    title: 'It looks like your {{biometryType}} isn’t working right now',
    message: 'Please log in using your user ID and password.',
  },
  brokenApi: {
    title: 'It looks like your {{biometryType}} isn’t working right now',
    message:
      'Please log in using your user ID and password. Then you can set up your {{biometryType}} again for quick access.',
  },
  tryAgain: {
    title: 'Sorry, your {{biometryType}} didn’t work',
    message: 'Please try one more time.',
    cta: 'Try again',
  },
  serviceNumber: SERVICE_NUMBER,
  userIdRequired: 'Please enter a value',
  passwordRequired: 'Please enter a value',
  wrongCredentials: 'The user ID or password you entered isn’t valid. Please try again.',
  attempts: '{{count}} attempt',
  attempts_plural: '{{count}} attempts',
  failedAttempt:
    'The user ID or password you entered isn’t valid. You have {{attemptsLeft}} remaining before your account is temporarily locked. Please try again.',
  accountLocked:
    'Your account has been temporarily locked. Please try again in {{minutes}}. Questions? Call {{serviceNumber}}',
  invalidClient: `There’s a problem with your login. Please call ${SERVICE_NUMBER}, Monday - Friday, 7:30 am - 8 pm ET.`,
  serverError:
    "Sorry, we're having a technical issue and working to fix the problem. Please try again later.",
  unfinished: 'We couldn’t finish logging you in. Please log in again.',
  errorTitle: 'Error',
  internetError: 'Your network is unavailable. Please check your data or Wi-Fi connection.',
  ok: 'OK',
};

export const signIn = {
  openAccount: 'Open an account',
  forgotPassword: 'Forgot password',
  legal: 'Legal',
  selectADocument: 'Select a document',
  disclosure: 'Disclosure',
  logIn: 'Log in',
  logInWith: 'Log in with {{type}}',
  userId: 'User ID',
  password: 'Password',
  greeter: {
    morning: 'Good morning',
    afternoon: 'Good afternoon',
    evening: 'Good evening',
    both: 'The markets are closed',
    ca: 'Canadian markets are closed',
    us: 'US markets are closed',
    untilTomorrow: 'until tomorrow at {{time}}',
    untilMonday: 'until Monday at {{time}}',
    untilMorning: 'until {{time}}',
    reason: 'for',
  },
  modal: {
    manage: 'Select user ID',
    loginWithAnother: 'Log in with another user ID',
  },
  updatePasswordModal: {
    title: 'Your password was updated',
    text: 'Please log in with your new password.',
    cta: 'OK',
  },
  loadingScreen: {
    loading: 'Loading',
    justAMoment: 'Just a moment',
    almostThere: 'Almost there',
  },
  errors,
};
