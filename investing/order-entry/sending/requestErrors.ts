import { translate } from '@tolvar/common-kit/translation';
import { isAxiosError } from 'axios';
import { LOCALES } from '../../locales/keys';
import { type RequestError, toRequestError } from '../api/toRequestError';

const { insufficientIndicator, insufficientMessage, unconfirmed } =
  LOCALES.orderEntry.reviewOrder.orderRejected;

/** Of gateways, which can't tell what became of a request either. */
const UNKNOWN_OUTCOMES = [502, 504];

/** Of an order that was sent. Without an answer nobody knows whether it stands. */
export function toSendingError(error: unknown): RequestError {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  const isUnknown = status === undefined || UNKNOWN_OUTCOMES.includes(status);
  return isUnknown ? { message: translate(unconfirmed), code: '0' } : toRequestError(error);
}

/** The firm has decided against the order: sending it again as it is would change nothing. */
export const isRefusal = ({ code }: RequestError) => /^4\d\d$/.test(code);

/** What the client reads of a failed request. */
export function toErrorText({ message, code }: RequestError): string {
  if (Number.parseInt(code, 10) >= 500 || /bad request/i.test(message)) {
    return translate(LOCALES.common.error.technicalIssue);
  }
  return message.includes(translate(insufficientIndicator))
    ? translate(insufficientMessage)
    : message;
}
