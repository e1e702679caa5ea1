import { useCallback, useEffect, useState } from 'react';

/** Counts whole seconds down to 0, by the clock: a phone that slept has not gained any. */
export function useTimer(initialSeconds = 0) {
  const [end, setEnd] = useState(() => Date.now() + initialSeconds * 1000);
  const [seconds, setSeconds] = useState(initialSeconds);

  const start = useCallback((count: number) => {
    const whole = Number.isFinite(count) ? Math.max(0, Math.ceil(count)) : 0;
    setEnd(Date.now() + whole * 1000);
    setSeconds(whole);
  }, []);

  const isRunning = seconds > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(
      () => setSeconds(Math.max(0, Math.ceil((end - Date.now()) / 1000))),
      1000,
    );
    return () => clearInterval(timer);
  }, [end, isRunning]);

  return { seconds, start, stop: useCallback(() => setSeconds(0), []) };
}
