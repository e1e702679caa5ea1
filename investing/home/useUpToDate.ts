import { getEmitter, refreshEvents, useReturn } from '@tolvar/common-kit';
import { SECOND } from '../model/constants';
import { refreshGroup } from '../model/refreshGroup';
import { isBookingExpected } from '../model/reloadLists';

const OLD_AFTER = 60 * SECOND;

/** Money moves while the client is elsewhere, in the app or outside: what they come back to is true. */
export function useUpToDate() {
  useReturn((awayFor) => {
    if (awayFor < OLD_AFTER && !isBookingExpected()) return;
    void getEmitter(refreshGroup.Home).emit(refreshEvents.catchUp);
  });
}
