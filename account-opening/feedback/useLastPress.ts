import { useEffect, useRef } from 'react';

/** In milliseconds: of a burst of presses only the last counts. */
const DEBOUNCE_VALUE = 300;

/** Carries out what the last press asked for, once no other has followed. */
export function useLastPress() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (run: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, DEBOUNCE_VALUE);
  };
}
