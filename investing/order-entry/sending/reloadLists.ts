import { getEmitter, refreshEvents } from '@tolvar/common-kit';
import type { FailedOutcome } from '@tolvar/common-kit/requests';
import { afterTransition } from '@tolvar/platform/after-transition';
import { SECOND } from '../../model/constants';
import { refreshGroup } from '../../model/refreshGroup';

/** Without an answer, the firm may still be busy with an order, and book it later. */
const LOOK_AGAIN = [10 * SECOND, 30 * SECOND];

const { Home, QuoteDetails, OrdersHistory } = refreshGroup;

/** Wherever the client may look for an order, or for what follows from it. */
export const reloadLists = () =>
  afterTransition(() => {
    for (const group of [Home, QuoteDetails, OrdersHistory]) {
      void getEmitter(group).emit(refreshEvents.doRefresh);
    }
  });

/** Whatever the answer was, the lists may no longer be true, and the client may go and look. */
export function reloadListsAfter(outcome: FailedOutcome) {
  reloadLists();
  if (outcome === 'unknown') for (const delay of LOOK_AGAIN) setTimeout(reloadLists, delay);
}
