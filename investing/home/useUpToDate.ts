import { useCatchUp, useReturn } from '@tolvar/common-kit';
import { reloadAccounts } from '../accounts/store/slice';
import { SECOND } from '../model/constants';
import { refreshGroup } from '../model/refreshGroup';
import { isBookingExpected } from '../model/reloadLists';
import { useAppDispatch } from '../store/hooks';

const OLD_AFTER = 60 * SECOND;

/** Money moves while the client is elsewhere, in the app or outside: what they come back to is true. */
export function useUpToDate() {
  const dispatch = useAppDispatch();
  useCatchUp(refreshGroup.Home, (awayFor) => awayFor >= OLD_AFTER || isBookingExpected());
  useReturn((awayFor) => {
    // An account may have been approved or frozen. What can't be loaded stays as it was.
    if (awayFor >= OLD_AFTER) dispatch(reloadAccounts()).catch(() => undefined);
  });
}
