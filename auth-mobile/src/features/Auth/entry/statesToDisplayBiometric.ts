import { SignInScreenState } from '../store/authState';

/** The client was signed in a moment ago, so their finger or face is asked for at once. */
export const statesToDisplayBiometric: SignInScreenState[] = [SignInScreenState.AfterExpiredToken];
