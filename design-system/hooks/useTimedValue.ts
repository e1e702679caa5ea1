import { USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

/** An animated number that starts at the target and follows each change of it in the given time. */
export function useTimedValue(target: number, duration: number) {
  const [value] = useState(() => new Animated.Value(target));
  const reached = useRef(target);

  useEffect(() => {
    if (reached.current === target) return;
    reached.current = target;
    Animated.timing(value, {
      toValue: target,
      duration,
      useNativeDriver: USE_NATIVE_DRIVER,
      isInteraction: false,
    }).start();
  }, [value, target, duration]);

  return value;
}
