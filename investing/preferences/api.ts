import { apiClient } from '@tolvar/app';
import { REST_ENDPOINTS } from '../model/endpoints';
import type { Preferences } from './slice';

const PATH = `${REST_ENDPOINTS.CUSTOMERS}/me/preferences`;
const PLATFORM = 18;
const headers = { 'x-platform-id': PLATFORM, 'x-customer-preferences-version': '1' };

export async function getPreferences() {
  const { data } = await apiClient.get<{ data?: Partial<Preferences> | null }>(PATH, { headers });
  return data.data;
}

/** The service keeps whole documents, never differences. */
export const putPreference = (document: object) => apiClient.put(PATH, document, { headers });
