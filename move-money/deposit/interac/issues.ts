import type { InteracDepositState } from '../../api/replies';
import { INTERAC_TIMEOUT_ERROR } from '../../model/constants';

type Issue = 'depositFailed' | 'depositCancelled' | 'technicalBankIssue' | 'generalIssue';

/** What analytics call it. A client who let the time run out has met no error. */
export const ERROR_NAMES: Partial<Record<Issue, string>> = {
  depositFailed: 'deposit_failed',
  technicalBankIssue: 'technical_issue',
  generalIssue: 'generic',
};

/** Why a transfer ended without its money: where the texts about it stand. */
export function getInteractIssueTranslationPath(
  { requestStatus }: InteracDepositState,
  error?: unknown,
): Issue {
  if (error) return error === INTERAC_TIMEOUT_ERROR ? 'depositCancelled' : 'technicalBankIssue';
  if (requestStatus === 'failed') return 'depositFailed';
  return requestStatus === 'cancelled' ? 'depositCancelled' : 'generalIssue';
}
