import { useIsFocused } from '@react-navigation/native';
import { useConstCallback } from '@tolvar/platform/const-callback';
import { useEffect, useRef } from 'react';

/** Runs each time that the client comes back to the screen, but not when it opens. */
export function useReturn(onReturn: () => void) {
  const run = useConstCallback(onReturn);
  const isFocused = useIsFocused();
  const wasFocused = useRef(isFocused);
  useEffect(() => {
    if (isFocused && !wasFocused.current) run();
    wasFocused.current = isFocused;
  }, [isFocused, run]);
}
