import { useChoice, useLastError } from '@tolvar/common-kit';
import { useLookAgain } from './useLookAgain';

/**
 * Data that tells what became of money: it stays true while the client looks at it, and says when it
 * may not be.
 */
export function useWatched<Choice, Data>(load: (choice: Choice) => Promise<Data>, choice: Choice) {
  const { data, error, isLoading, refresh } = useChoice(load, choice);
  useLookAgain(refresh);
  const hasFailed = !!useLastError(error, isLoading);
  return { data, isLoading, hasFailed, refresh };
}
