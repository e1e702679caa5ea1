export const FieldNames = { Username: 'username', Password: 'password' } as const;

type Credentials = { username: string; password: string };

/** How the form wants to sign in. */
export const SignInType = {
  BIOMETRIC: 'biometric',
  CREDENTIALS: 'credentials',
  UNAVAILABLE: 'unavailable',
} as const;
export type SignInType = (typeof SignInType)[keyof typeof SignInType];

export type SubmitSignIn = (
  credentials: Credentials,
  signInType: SignInType,
  onStarted?: () => void,
  onAlertClosed?: () => void,
) => Promise<void>;

/** Fills both fields at once, from outside the form. */
export type ResetForm = (credentials: Credentials) => void;
