import { isAccountHeld, isUnanswered } from '../../api/outcome';
import type { DepositRequest } from '../../api/replies';
import { LOCALES } from '../../locales/keys';
import { VISA_LIMIT_FAILED } from '../../model/constants';

/** Where the texts stand, and which ways the client has from there. */
const FAILURES = {
  refusedCard: {
    texts: LOCALES.confirmDeposit.error.refusedCard,
    icon: 'cancelDocument',
    log: 'verification_failed',
    ways: ['history', 'ok'],
  },
  accountHeld: {
    texts: LOCALES.interacDialogs.accountHeld,
    icon: 'cancelDocument',
    log: 'technical_issue',
    ways: ['ok'],
  },
  pad: {
    texts: LOCALES.modals.padAgreements.error,
    icon: 'cancelDocument',
    log: 'pad_technical_issue',
    ways: ['ok'],
  },
  padNoAnswer: {
    texts: LOCALES.confirmDeposit.error.padNoAnswer,
    icon: 'cancelDocument',
    log: 'pad_technical_issue',
    ways: ['ok'],
  },
  inProgressIssue: {
    texts: LOCALES.confirmDeposit.error.inProgressIssue,
    icon: 'warningDocument',
    log: 'generic_save_issue',
    ways: ['history'],
  },
  noAnswer: {
    texts: LOCALES.confirmDeposit.error.noAnswer,
    icon: 'cancelDocument',
    log: 'technical_issue',
    ways: ['history'],
  },
  technicalIssue: {
    texts: LOCALES.confirmDeposit.error.technicalIssue,
    icon: 'cancelDocument',
    log: 'technical_issue',
    ways: ['history'],
  },
  visaLimitIssue: {
    texts: LOCALES.confirmDeposit.error.visaLimitIssue,
    icon: 'cancelDocument',
    log: 'visa_limit_issue',
    ways: ['history'],
  },
  accountIssue: {
    texts: LOCALES.confirmDeposit.error.accountIssue,
    icon: 'cancelDocument',
    log: 'account_issue',
    ways: ['history'],
  },
} as const;

type Outcome = {
  /** Missing when the request failed. */
  reply?: Pick<DepositRequest, 'requestStatus' | 'failReason'>;
  /** Why the request failed. */
  failure?: unknown;
  /** The card wasn't verified, so nothing was sent. */
  isRefused?: boolean;
  isPad: boolean;
};

function getName({ reply, failure, isRefused, isPad }: Outcome): keyof typeof FAILURES {
  if (isRefused) return 'refusedCard';
  if (isAccountHeld(failure)) return 'accountHeld';
  if (isPad) return isUnanswered(failure) ? 'padNoAnswer' : 'pad';
  if (isUnanswered(failure)) return 'noAnswer';
  if (reply?.requestStatus === 'inProgress') return 'inProgressIssue';
  if (reply?.requestStatus !== 'failed') return 'technicalIssue';
  return reply.failReason === VISA_LIMIT_FAILED ? 'visaLimitIssue' : 'accountIssue';
}

/** Why a deposit didn't go through, and how the client is told. */
export const getFailure = (outcome: Outcome) => FAILURES[getName(outcome)];
