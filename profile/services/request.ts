import type { HttpClient } from '@tolvar/app';
import { isRecord } from '@tolvar/common-kit';
import type { ProfileContexts } from '../model/enumerations';

const PROFILE = '/v1/customers/me/profile';

/** Every request for the client's profile says in which flow it is made. */
export const getContextHeaders = (profileContext: ProfileContexts) => ({
  'BV-Customer-Profile-Context': profileContext,
});

export const createProfileRequest =
  (httpClient: HttpClient, profileContext: ProfileContexts) =>
  async (method: 'get' | 'post' | 'patch', path: string, data?: object) => {
    const headers = getContextHeaders(profileContext);
    const response = await httpClient.request({ method, path: PROFILE + path, data, headers });
    return response.getRawData();
  };

export type ProfileRequest = ReturnType<typeof createProfileRequest>;

// The forms that read these replies would end with the screen, so a broken one counts as a failure.

export function toRecord<Reply extends object>(body: unknown): Reply {
  if (!isRecord<Reply>(body)) throw new Error('The reply holds no record.');
  return body;
}

export function toProfile<Reply extends { profile: object }>(body: unknown): Reply {
  const reply = toRecord<Reply>(body);
  if (!isRecord(reply.profile)) throw new Error('The reply holds no profile.');
  return reply;
}

export function toList<Row>(body: unknown): Row[] {
  if (!Array.isArray(body)) throw new Error('The reply holds no list.');
  return body;
}
