import type { HttpClient } from '@tolvar/app';
import type { ProfileContexts } from '../model/enumerations';

const PROFILE = '/v1/customers/me/profile';

/** Every request for the client's profile says in which flow it is made. */
export const getContextHeaders = (profileContext: ProfileContexts) => ({
  'BV-Customer-Profile-Context': profileContext,
});

export const createProfileRequest =
  (httpClient: HttpClient, profileContext: ProfileContexts) =>
  (method: 'get' | 'post' | 'patch', path: string, data?: object) =>
    httpClient.request({
      method,
      path: PROFILE + path,
      data,
      headers: getContextHeaders(profileContext),
    });

export type ProfileRequest = ReturnType<typeof createProfileRequest>;
