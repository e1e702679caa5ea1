import { useRef, useState } from 'react';
import { useConstCallback } from '../hooks/useConstCallback';

const idle = { isProcess: false, apiError: false };

/** Runs a function and tells whether it is under way and whether it failed the last time. */
export function useAsyncCallback<Parameters extends unknown[], Result>(
  fn: (...parameters: Parameters) => Result,
) {
  const [state, setState] = useState(idle);
  const newestRun = useRef<unknown>(undefined);

  const onCall = useConstCallback((...parameters: Parameters): Result | Promise<void> => {
    const result = fn(...parameters);
    if (!(result instanceof Promise)) return result;

    newestRun.current = result;
    const end = (apiError: boolean) => {
      if (newestRun.current === result) setState({ isProcess: false, apiError });
    };
    setState({ isProcess: true, apiError: false });
    return result.then(
      () => end(false),
      () => end(true),
    );
  });

  return { onCall, ...state };
}
