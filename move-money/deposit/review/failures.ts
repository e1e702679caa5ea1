import type { DepositRequest } from '../../api/replies';
import { VISA_LIMIT_FAILED } from '../../model/constants';

type Outcome = Pick<DepositRequest, 'requestStatus' | 'failReason'>;

const FAILURES = {
  refusedCard: { icon: 'cancelDocument', log: 'verification_failed' },
  pad: { icon: 'cancelDocument', log: 'pad_technical_issue' },
  inProgressIssue: { icon: 'warningDocument', log: 'generic_save_issue' },
  noAnswer: { icon: 'cancelDocument', log: 'technical_issue' },
  technicalIssue: { icon: 'cancelDocument', log: 'technical_issue' },
  visaLimitIssue: { icon: 'cancelDocument', log: 'visa_limit_issue' },
  accountIssue: { icon: 'cancelDocument', log: 'account_issue' },
} as const;

type Circumstances = { isRefused: boolean; isPad: boolean; isUnanswered: boolean };

function getName(outcome: Outcome | undefined, is: Circumstances): keyof typeof FAILURES {
  if (is.isRefused) return 'refusedCard';
  if (is.isPad) return 'pad';
  if (outcome?.requestStatus === 'inProgress') return 'inProgressIssue';
  if (is.isUnanswered) return 'noAnswer';
  if (outcome?.requestStatus !== 'failed') return 'technicalIssue';
  return outcome.failReason === VISA_LIMIT_FAILED ? 'visaLimitIssue' : 'accountIssue';
}

/** Why a deposit didn't go through, and how the client is told. */
export function getFailure(outcome: Outcome | undefined, is: Circumstances) {
  const name = getName(outcome, is);
  return { name, ...FAILURES[name] };
}
