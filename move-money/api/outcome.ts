import { isAxiosError } from 'axios';

const FORBIDDEN = 403;
const GATEWAY_TIMEOUT = 504;

/** The money may have moved all the same. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && (!error.response || error.response.status === GATEWAY_TIMEOUT);

/** The firm holds the account back, whatever the amount. */
export const isAccountHeld = (error: unknown) =>
  isAxiosError(error) && error.response?.status === FORBIDDEN;
