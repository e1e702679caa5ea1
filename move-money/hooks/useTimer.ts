import { useConstCallback, useMount } from '@tolvar/common-kit';
import { useRef, useState } from 'react';
import { SECOND } from '../model/constants';

/**
 * Counts down in whole steps, by the clock: a phone that slept has gained no time. Whoever starts
 * it stops it.
 */
export function useTimer(duration: number, step = SECOND) {
  const [timer, setTimer] = useState(duration);
  const interval = useRef<ReturnType<typeof setInterval>>(undefined);

  const startTimer = useConstCallback(() => {
    const end = Date.now() + duration;
    interval.current = setInterval(
      () => setTimer(Math.max(0, Math.round((end - Date.now()) / step) * step)),
      step,
    );
  });
  const stopTimer = useConstCallback(() => clearInterval(interval.current));
  useMount(() => stopTimer);
  return { timer, startTimer, stopTimer };
}
