import { useIsFocused } from '@react-navigation/native';
import { getEmitter, refreshEvents } from '@tolvar/common-kit';
import { onAppState } from '@tolvar/platform/app-state';
import { useEffect, useRef, useState } from 'react';
import { SECOND } from '../model/constants';
import { refreshGroup } from '../model/refreshGroup';
import { isBookingExpected } from '../model/reloadLists';

const OLD_AFTER = 60 * SECOND;

/** Money moves while the client is elsewhere, in the app or outside: what they come back to is true. */
export function useUpToDate() {
  const isFocused = useIsFocused();
  const [isActive, setActive] = useState(true);
  useEffect(() => onAppState((state) => setActive(state === 'active')), []);
  const isInFront = isFocused && isActive;
  const leftAt = useRef(Number.POSITIVE_INFINITY);
  useEffect(() => {
    if (!isInFront) {
      leftAt.current = Date.now();
      return;
    }
    const wasAway = Date.now() - leftAt.current;
    if (wasAway < (isBookingExpected() ? 0 : OLD_AFTER)) return;
    void getEmitter(refreshGroup.Home).emit(refreshEvents.catchUp);
  }, [isInFront]);
}
