import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Always the same function, always the newest work. For what runs after a drawing (an effect, a
 * timer, a press), not for what is needed while one goes on.
 */
export function useConstCallback<Parameters extends unknown[], Result>(
  callback: (...parameters: Parameters) => Result,
) {
  const newest = useRef(callback);
  useInsertionEffect(() => {
    newest.current = callback;
  });
  return useCallback((...parameters: Parameters) => newest.current(...parameters), []);
}
