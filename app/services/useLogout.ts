import { useAuthContext } from '@tolvar/auth-mobile';
import { useCallback } from 'react';

/** The sign-out that a client asks for. Whatever else belongs to them goes with their session. */
export function useLogout() {
  const { signOut } = useAuthContext();
  const logout = useCallback(() => signOut(), [signOut]);
  return { logout };
}
