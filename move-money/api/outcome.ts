import { isAxiosError } from 'axios';

const FORBIDDEN = 403;
/** Whoever passed the request on got no answer, or none that could be read. */
const LOST_ON_THE_WAY = [502, 504];

/** The money may have moved all the same. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && (!error.response || LOST_ON_THE_WAY.includes(error.response.status));

/** The firm holds the account back, whatever the amount. */
export const isAccountHeld = (error: unknown) =>
  isAxiosError(error) && error.response?.status === FORBIDDEN;
