import { useAuthContext } from '@tolvar/auth-mobile';
import { useCallback } from 'react';

/** The sign-out that a client asks for. Whatever else belongs to him goes with his session. */
export function useLogout() {
  const { signOut } = useAuthContext();
  const logout = useCallback(() => signOut(), [signOut]);
  return { logout };
}
