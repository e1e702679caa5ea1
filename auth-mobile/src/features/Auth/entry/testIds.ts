export const AUTO_SIGN_IN_WITH_BIOMETRIC = {
  BASE_ID: 'auto-signin-with-biometric-screen',
} as const;

export const SIGN_IN_SCREEN = {
  BASE_ID: 'sign-in-screen',
  SAVED_USERS_DIALOG: 'sign-in-screen-saved-users-dialog',
} as const;
