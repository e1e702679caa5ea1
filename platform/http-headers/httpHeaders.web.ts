import type { AxiosInstance, AxiosResponse } from 'axios';

const CARRIED = { 'User-Agent': 'X-User-Agent', Cookie: 'X-Cookie' };

/** A browser drops some headers without a word; the development server reads them under other names. */
export function carryHeaders(client: AxiosInstance) {
  client.interceptors.request.use((request) => {
    for (const [name, carrier] of Object.entries(CARRIED)) {
      const value = request.headers.get(name);
      if (value === undefined || value === null) continue;
      request.headers.set(carrier, String(value));
      request.headers.delete(name);
    }
    request.headers.delete('Referer');
    return request;
  });
  client.interceptors.response.use(showCookies, (error) => {
    if (error?.response) showCookies(error.response);
    return Promise.reject(error);
  });
}

function showCookies(response: AxiosResponse) {
  const cookies = response.headers['x-set-cookie'];
  if (cookies) response.headers['set-cookie'] = cookies;
  return response;
}
