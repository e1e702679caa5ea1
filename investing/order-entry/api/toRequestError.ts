import { isAxiosError } from 'axios';
import { toMessage } from '../../model/failures';

export type RequestError = { message: string; code: string };

const NO_ANSWER = '503';

/** What a failed request says, in the server's words where it has some, with the status of its answer. */
export function toRequestError(error: unknown): RequestError {
  const response = isAxiosError<{ message?: unknown } | undefined>(error)
    ? error.response
    : undefined;
  const message = response?.data?.message;
  return {
    message: typeof message === 'string' && message ? message : toMessage(error) || NO_ANSWER,
    code: String(response?.status ?? NO_ANSWER),
  };
}
