import { toFields, toText } from '../../api/replies';
import { REST_ENDPOINTS } from '../../api/serviceWords';
import { authApiClient } from '../../config/authApiClient';

const SECOND = 1000;
const REGISTRATION_TIMEOUT = 40 * SECOND;
const READY_WINDOW = 10 * SECOND;

export type UserRegistration = {
  clientId: string;
  email: string;
  phoneNumber: string;
  firstName: string;
  lastName: string;
  userId: string;
  password: string;
  clickId?: string;
  uniqueVisitorIdentifier?: string;
};

export type RegistrationResult = { loginToken?: string; status?: unknown };

/** A user who was made, but can't log in yet. */
let unready: { userId: string; password: string; checkToken: string } | undefined;

/**
 * Makes the user and resolves once they can log in. A second try for a user who was made but wasn't
 * ready in time goes on waiting: made again, their own user id would count as taken.
 */
export async function postUserRegistration(body: UserRegistration): Promise<RegistrationResult> {
  const { userId, password } = body;
  if (unready?.userId !== userId || unready.password !== password) {
    const reply = await authApiClient.post<unknown>(`${REST_ENDPOINTS.USERS}/registration`, body, {
      timeout: REGISTRATION_TIMEOUT,
    });
    const { checkToken, loginToken, status } = toFields(reply.data);
    if (loginToken || !checkToken) return { loginToken: toText(loginToken), status };
    unready = { userId, password, checkToken: toText(checkToken) ?? '' };
  }
  const result = await waitUntilReady(unready.checkToken);
  unready = undefined;
  return result;
}

export const forgetRegistration = () => {
  unready = undefined;
};

async function waitUntilReady(checkToken: string): Promise<RegistrationResult> {
  const start = Date.now();
  for (;;) {
    let failure: unknown;
    try {
      const { data } = await authApiClient.get<unknown>(
        `${REST_ENDPOINTS.USERS}/registration/ready`,
        { headers: { 'X-Authorization': `Bearer ${checkToken}` } },
      );
      const reply = toFields(data);
      const loginToken = toText(reply.loginToken);
      if (loginToken) return { ...reply, loginToken };
    } catch (error) {
      failure = error;
    }
    if (Date.now() - start >= READY_WINDOW) throw failure;
    await new Promise((resolve) => void setTimeout(resolve, SECOND));
  }
}
