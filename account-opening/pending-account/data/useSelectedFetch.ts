import { useConstCallback, useFetch } from '@tolvar/common-kit';
import { useEffect } from 'react';

/**
 * Data of one page of the home. They are loaded when the page is opened for the first time, and it
 * counts as loading until then.
 */
export function useSelectedFetch<Data>(load: () => Promise<Data>, isWanted: boolean) {
  const [{ data, error, isLoading, isInitialCallDone }, run, , reload] = useFetch(load);
  const refresh = useConstCallback(async (isQuiet?: unknown) => {
    if (isQuiet !== true) await run();
    else if (isInitialCallDone) await reload();
  });
  const loadFirst = useConstCallback(() => {
    if (!isInitialCallDone) refresh();
  });
  useEffect(() => {
    if (isWanted) loadFirst();
  }, [isWanted, loadFirst]);
  return {
    data,
    hasError: !!error,
    isLoading: isLoading || !isInitialCallDone,
    isInitialCallDone,
    refresh,
  };
}
