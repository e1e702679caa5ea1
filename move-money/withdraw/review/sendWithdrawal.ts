import { isAxiosError } from 'axios';
import { postWithdrawRequest, type Withdrawal } from '../../api/withdrawals';

/** Throws unless the firm has taken the request. */
export async function sendWithdrawal(withdrawal: Withdrawal) {
  const results = (await postWithdrawRequest(withdrawal))?.validation_results;
  if (results) throw new Error(results.message ?? '');
}

/** For product analytics. */
export function getFailureReason(error: unknown) {
  if (isAxiosError(error)) return `Network Error / Code: ${error.code ?? 'unknown'}`;
  return error instanceof Error
    ? `Network Validation Error / Message: ${error.message}`
    : 'unknown';
}
