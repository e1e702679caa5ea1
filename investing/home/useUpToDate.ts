import { getEmitter, refreshEvents, useReturn } from '@tolvar/common-kit';
import { useStore } from 'react-redux';
import { SECOND } from '../model/constants';
import { refreshGroup } from '../model/refreshGroup';
import { isBookingExpected } from '../model/reloadLists';
import type { RootState } from '../store/rootState';

const OLD_AFTER = 60 * SECOND;

/** Money moves while the client is elsewhere, in the app or outside: what they come back to is true. */
export function useUpToDate() {
  const store = useStore<RootState>();
  useReturn((awayFor) => {
    if (store.getState().auth.isSignedOut) return;
    if (awayFor < OLD_AFTER && !isBookingExpected()) return;
    void getEmitter(refreshGroup.Home).emit(refreshEvents.catchUp);
  });
}
