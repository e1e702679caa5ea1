import { ERROR_MESSAGES } from '../api/serviceWords';
import type { AuthState } from '../store/authState';

const TEXTS = new Map<string | undefined, string>([
  [ERROR_MESSAGES.SERVER_ERROR, 'serverError'],
  [ERROR_MESSAGES.INVALID_CLIENT, 'invalidClient'],
  [ERROR_MESSAGES.INVALID_GRANT, 'wrongCredentials'],
  [ERROR_MESSAGES.CONNECTION_PROBLEMS, 'internetError'],
]);

export function getErrorKey(error: AuthState['error']) {
  if (!error) return undefined;
  const code = typeof error === 'string' ? undefined : error.error;
  return `auth:screens.signIn.errors.${TEXTS.get(code) ?? 'errorTitle'}`;
}
