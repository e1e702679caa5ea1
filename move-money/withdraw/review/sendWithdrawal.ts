import { isAxiosError } from 'axios';
import { getIssue, type Issue } from '../../api/issue';
import { postWithdrawRequest, type Withdrawal } from '../../api/withdrawals';

/** The firm's checks have found something against a request. */
class FailedCheck extends Error {}

/** Throws unless the firm has taken the request. */
export async function sendWithdrawal(withdrawal: Withdrawal) {
  const results = (await postWithdrawRequest(withdrawal))?.validation_results;
  if (results) throw new FailedCheck(results.message);
}

export const getWithdrawalIssue = (error: unknown): Issue =>
  error instanceof FailedCheck ? 'refused' : getIssue(error);

/** For product analytics. */
export function getFailureReason(error: unknown) {
  if (isAxiosError(error)) return `Network Error / Code: ${error.code ?? 'unknown'}`;
  return error instanceof Error
    ? `Network Validation Error / Message: ${error.message}`
    : 'unknown';
}
