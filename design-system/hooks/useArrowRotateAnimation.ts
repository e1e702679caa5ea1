import { useMemo, useState } from 'react';
import { useTimedValue } from './useTimedValue';

const DURATION = 200;

/** The angle of an arrow that points up while the flag is set. */
export function useArrowTurn(isUp: boolean) {
  const turn = useTimedValue(isUp ? 1 : 0, DURATION);
  return useMemo(
    () => turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }),
    [turn],
  );
}

/** The angle of an arrow that `rotate('up')` and `rotate('down')` turn. */
export function useArrowRotateAnimation(startsUp = false) {
  const [direction, rotate] = useState<'up' | 'down'>(startsUp ? 'up' : 'down');
  return { rotateZ: useArrowTurn(direction === 'up'), rotate };
}
