import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { getEmitter, refreshEvents } from '@tolvar/common-kit';
import { onAppState } from '@tolvar/platform/app-state';
import { useEffect } from 'react';
import { SECOND } from '../model/constants';
import { refreshGroup } from '../model/refreshGroup';
import { isBookingExpected } from '../model/reloadLists';

const OLD_AFTER = 60 * SECOND;

/** Money moves while the client is elsewhere, in the app or outside: what they come back to is true. */
export function useUpToDate() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    let leftAt = Number.POSITIVE_INFINITY;
    const leave = () => {
      leftAt = Math.min(leftAt, Date.now());
    };
    const comeBack = () => {
      if (!navigation.isFocused()) return;
      const isOld = Date.now() - leftAt >= (isBookingExpected() ? 0 : OLD_AFTER);
      leftAt = Number.POSITIVE_INFINITY;
      if (isOld) void getEmitter(refreshGroup.Home).emit(refreshEvents.catchUp);
    };
    const stops = [
      navigation.addListener('blur', leave),
      navigation.addListener('focus', comeBack),
      onAppState((state) => (state === 'active' ? comeBack() : leave())),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
}
