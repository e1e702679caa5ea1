import { useCatchUp, useRefreshListener } from '@tolvar/common-kit';
import { reloadAccounts } from '../accounts/store/slice';
import { SECOND } from '../model/constants';
import { refreshGroup } from '../model/refreshGroup';
import { isBookingExpected } from '../model/reloadLists';
import { useAppDispatch } from '../store/hooks';
import { HOME_ID } from './model/home';

const OLD_AFTER = 60 * SECOND;

/** Money moves while the client is elsewhere, in the app or outside: what they come back to is true. */
export function useUpToDate() {
  const dispatch = useAppDispatch();
  useCatchUp(refreshGroup.Home, (awayFor) => awayFor >= OLD_AFTER || isBookingExpected());
  useRefreshListener(
    HOME_ID,
    async (isQuiet) => {
      // An account may have been approved or closed. A pull is about what it is worth.
      if (isQuiet) await dispatch(reloadAccounts());
    },
    refreshGroup.Home,
  );
}
