import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../model/endpoints';
import { preferences } from './replies';

const PATH = `${REST_ENDPOINTS.CUSTOMERS}/me/preferences`;
const PLATFORM = 18;
const headers = { 'x-platform-id': PLATFORM, 'x-customer-preferences-version': '1' };

export async function getPreferences() {
  const { data } = await read(apiClient.get<unknown>(PATH, { headers }), preferences);
  return data;
}

/** The service keeps whole documents, never differences. */
export const putPreference = (document: object) => apiClient.put(PATH, document, { headers });
