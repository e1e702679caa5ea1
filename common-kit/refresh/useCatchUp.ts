import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { afterTransition } from '@tolvar/platform/after-transition';
import { useConstCallback } from '@tolvar/platform/const-callback';
import { useDelay } from '../hooks/useDelay';
import { LONG_ABSENCE, useReturn } from '../hooks/useReturn';
import { getEmitter, refreshEvents } from './groups';

/** Whatever the client comes back from may reload the group by itself, once it is gone. */
const A_MOMENT = 100;
/** Before what couldn't be loaded is asked for again, and twice as long each next time. */
const PAUSE = 20_000;

/**
 * Loads all of a group again when the client comes back to the screen, from another one or from outside
 * the app. Nobody has asked for it, so nothing moves, and what can't be loaded stays as it was. Since it
 * would be taken for what is true now, it is asked for until it comes.
 *
 * @example
 * const { isRefreshing, lastUpdated } = useRefreshMaster('History');
 * useCatchUp('History');
 */
export function useCatchUp(group: string, isDue: (awayFor: number) => boolean = () => true) {
  const { after } = useDelay();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const catchUp = useConstCallback(async (count: number, isTimeTold: boolean, pause: number) => {
    const emitter = getEmitter(group);
    if (emitter.count > count || !navigation.isFocused()) return;
    const isUpToDate = await emitter.emit(refreshEvents.catchUp, { isTimeTold });
    const next = emitter.count;
    if (!isUpToDate) after(pause, () => void catchUp(next, isTimeTold, pause * 2));
  });
  useReturn((awayFor) => {
    if (!isDue(awayFor)) return;
    const { count } = getEmitter(group);
    afterTransition(() =>
      after(A_MOMENT, () => void catchUp(count, awayFor >= LONG_ABSENCE, PAUSE)),
    );
  });
}
