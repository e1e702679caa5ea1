import { USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const DURATION = 150;

type Field = { value?: unknown; hintText?: string; isFocused?: boolean };

/** The hint lies over the text, so it shows only in an empty field that nobody types into. */
export function useHintFadeAnimation({ value, isFocused = false }: Field) {
  const isEmpty = value === undefined || value === null || value === '';
  const target = isEmpty && !isFocused ? 1 : 0;
  const [opacity] = useState(() => new Animated.Value(target));
  const shown = useRef(target);

  useEffect(() => {
    if (shown.current === target) return;
    shown.current = target;
    Animated.timing(opacity, {
      toValue: target,
      duration: DURATION,
      useNativeDriver: USE_NATIVE_DRIVER,
      isInteraction: false,
    }).start();
  }, [opacity, target]);

  return opacity;
}
