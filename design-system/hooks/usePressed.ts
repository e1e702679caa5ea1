import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

type PressHandler = ((event: GestureResponderEvent) => void) | null;

/**
 * Whether a finger rests on the element, for its pressed colours:
 * `const [isPressed, press] = usePressed(props)` and `<TouchArea {...press}>`.
 * The caller's own handlers are called first.
 */
export function usePressed(caller: { onPressIn?: PressHandler; onPressOut?: PressHandler } = {}) {
  const [isPressed, setPressed] = useState(false);
  const press = {
    onPressIn: (event: GestureResponderEvent) => {
      caller.onPressIn?.(event);
      setPressed(true);
    },
    onPressOut: (event: GestureResponderEvent) => {
      caller.onPressOut?.(event);
      setPressed(false);
    },
  };
  return [isPressed, press] as const;
}
