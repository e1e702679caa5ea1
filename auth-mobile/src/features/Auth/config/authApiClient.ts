import { carryHeaders } from '@tolvar/platform/http-headers';
import axios from 'axios';

export const REQUEST_TIMEOUT = 10000;

/** Speaks to the identity service and the authentication API. It never carries the bearer token. */
export const authApiClient = axios.create({
  responseType: 'json',
  timeout: REQUEST_TIMEOUT,
  headers: { 'Content-Type': 'application/json' },
  // A phone would add the web view's cookies, a former client's session among them, in place of those
  // that a request names.
  withCredentials: false,
});

carryHeaders(authApiClient);
