import { carryHeaders } from '@tolvar/platform/http-headers';
import axios from 'axios';

export const REQUEST_TIMEOUT = 10000;

/** Speaks to the identity service and the authentication API. It never carries the bearer token. */
export const authApiClient = axios.create({
  responseType: 'json',
  timeout: REQUEST_TIMEOUT,
  headers: { 'Content-Type': 'application/json' },
});

carryHeaders(authApiClient);
