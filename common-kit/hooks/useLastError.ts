import { useState } from 'react';

/**
 * With what the last try has failed, until another one has ended: words about it would come and go for
 * as long as the firm is unwell.
 */
export function useLastError<Failure>(error: Failure, isLoading: boolean) {
  const [last, setLast] = useState(error);
  if (isLoading) return last;
  if (error !== last) setLast(error);
  return error;
}
