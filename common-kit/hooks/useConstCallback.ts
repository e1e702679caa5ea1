import { useCallback, useRef } from 'react';

/** Always the same function, always the newest work. */
export function useConstCallback<Parameters extends unknown[], Result>(
  callback: (...parameters: Parameters) => Result,
) {
  const newest = useRef(callback);
  newest.current = callback;
  return useCallback((...parameters: Parameters) => newest.current(...parameters), []);
}
