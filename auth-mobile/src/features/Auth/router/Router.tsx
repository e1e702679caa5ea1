import type { ReactNode } from 'react';
import { useAuthContext } from '../session/useAuthContext';
import { useBiometricSetup } from '../session/useBiometricSetup';
import { useIAMLogin } from '../session/useIAMLogin';
import { AuthStack } from './AuthStack';

/** Shows the app to a client who is signed in, and the way to sign in to everybody else. */
export function Router({ children }: { children?: ReactNode }) {
  const { isSignedIn } = useAuthContext();
  useBiometricSetup();
  useIAMLogin();

  return isSignedIn ? children : <AuthStack />;
}
