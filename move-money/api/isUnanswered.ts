import { isAxiosError } from 'axios';

const GATEWAY_TIMEOUT = 504;

/** The money may have moved all the same. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && (!error.response || error.response.status === GATEWAY_TIMEOUT);
