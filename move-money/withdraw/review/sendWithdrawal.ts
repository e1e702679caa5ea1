import { isAxiosError } from 'axios';
import { postWithdrawRequest, type Withdrawal } from '../../api/withdrawals';

const GATEWAY_TIMEOUT = 504;

/** Throws unless the firm has taken the request. */
export async function sendWithdrawal(withdrawal: Withdrawal) {
  const results = (await postWithdrawRequest(withdrawal))?.validation_results;
  if (results) throw new Error(results.message ?? '');
}

/** The money may have moved all the same. */
export const isUnanswered = (error: unknown) =>
  isAxiosError(error) && (!error.response || error.response.status === GATEWAY_TIMEOUT);

/** For product analytics. */
export function getFailureReason(error: unknown) {
  if (isAxiosError(error)) return `Network Error / Code: ${error.code ?? 'unknown'}`;
  return error instanceof Error
    ? `Network Validation Error / Message: ${error.message}`
    : 'unknown';
}
