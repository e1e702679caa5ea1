import { getFailedOutcome } from '@tolvar/common-kit/requests';
import { LOCALES } from '../locales/keys';

const { cancelNoAnswer, notCancelled } = LOCALES.interacDialogs;

/** What the client reads about a transfer that they wanted to cancel, and that may still be paid. */
export const getCancelFailure = (failure: unknown) =>
  getFailedOutcome(failure) === 'unknown' ? cancelNoAnswer : notCancelled;
