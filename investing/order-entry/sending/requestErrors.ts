import { getFailedOutcome } from '@tolvar/common-kit/requests';
import { LOCALES, t } from '../../locales/keys';
import { type RequestError, toRequestError } from '../api/toRequestError';

const { insufficientIndicator, insufficientMessage, unconfirmed } =
  LOCALES.orderEntry.reviewOrder.orderRejected;

/** Of an order that was sent. Without an answer nobody knows whether it stands. */
export function toSendingError(error: unknown): RequestError {
  return getFailedOutcome(error) === 'unknown'
    ? { message: t(unconfirmed), code: '0' }
    : toRequestError(error);
}

/** The firm has decided against the order: sending it again as it is would change nothing. */
export const isRefusal = ({ code }: RequestError) => /^4\d\d$/.test(code);

/** What the client reads of a failed request. */
export function toErrorText({ message, code }: RequestError): string {
  if (code === '401') return t(LOCALES.common.error.sessionEnded);
  if (Number.parseInt(code, 10) >= 500 || /bad request/i.test(message)) {
    return t(LOCALES.common.error.technicalIssue);
  }
  return message.includes(t(insufficientIndicator)) ? t(insufficientMessage) : message;
}
