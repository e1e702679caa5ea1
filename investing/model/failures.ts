import { isAxiosError } from 'axios';

export const toMessage = (error: unknown) =>
  error instanceof Error ? error.message : String(error);

/** The status of the service's answer, "undefined" where none came. */
export const toStatus = (error: unknown) =>
  String(isAxiosError(error) ? error.response?.status : undefined);
