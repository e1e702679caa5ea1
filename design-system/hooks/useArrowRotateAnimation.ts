import { USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const DURATION = 200;

/** The angle of an arrow that is turned "up" and "down" by call. */
export function useArrowRotateAnimation(startsUp = false) {
  const [{ turn, rotateZ }] = useState(() => {
    const turn = new Animated.Value(startsUp ? 1 : 0);
    const rotateZ = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
    return { turn, rotateZ };
  });

  const rotate = useCallback(
    (direction: 'up' | 'down') => {
      const toValue = direction === 'up' ? 1 : 0;
      Animated.timing(turn, {
        toValue,
        duration: DURATION,
        useNativeDriver: USE_NATIVE_DRIVER,
        isInteraction: false,
      }).start();
    },
    [turn],
  );

  return { rotateZ, rotate };
}

/** The angle of an arrow that points up while the flag is set. */
export function useArrowTurn(isUp: boolean) {
  const { rotateZ, rotate } = useArrowRotateAnimation(isUp);
  const wasUp = useRef(isUp);

  useEffect(() => {
    if (wasUp.current === isUp) return;
    wasUp.current = isUp;
    rotate(isUp ? 'up' : 'down');
  }, [isUp, rotate]);

  return rotateZ;
}
