import { afterTransition } from '@tolvar/platform/after-transition';
import { useDelay } from '../hooks/useDelay';
import { useReturn } from '../hooks/useReturn';
import { getEmitter, refreshEvents } from './groups';

/** Whatever the client comes back from may reload the group by itself, once it is gone. */
const A_MOMENT = 100;
/** Whoever comes back sooner hasn't wondered whether all is still true. */
const LONG = 60_000;

/**
 * Loads all of a group again when the client comes back to the screen, from another one or from outside
 * the app. Nobody has asked for it, so nothing moves, and what can't be loaded stays as it was.
 *
 * @example
 * const { isRefreshing, lastUpdated } = useRefreshMaster('History');
 * useCatchUp('History');
 */
export function useCatchUp(group: string, isDue: (awayFor: number) => boolean = () => true) {
  const { after } = useDelay();
  useReturn((awayFor) => {
    if (!isDue(awayFor)) return;
    const emitter = getEmitter(group);
    const { count } = emitter;
    afterTransition(() =>
      after(A_MOMENT, () => {
        if (emitter.count > count) return;
        void emitter.emit(refreshEvents.catchUp, { isTimeTold: awayFor >= LONG });
      }),
    );
  });
}
