import { useConstCallback } from '@tolvar/common-kit';
import { useEffect, useRef } from 'react';
import type { useKycFetch } from './useKycFetch';

/**
 * What Next does. While the profile is read again it waits, and then works with what is shown by then:
 * an answer that was corrected elsewhere is not undone by a quick press.
 */
export function useOnceRead<Parameters extends unknown[]>(
  { isFirst, isUnderWay, hasFailed }: ReturnType<typeof useKycFetch>['reading'],
  task: (...parameters: Parameters) => unknown,
) {
  const run = useConstCallback(task);
  const goOn = useRef<(isRead: boolean) => void>(undefined);
  useEffect(() => {
    if (!isUnderWay) goOn.current?.(!hasFailed);
  }, [isUnderWay, hasFailed]);

  return useConstCallback((...parameters: Parameters) => {
    if (isFirst) return undefined;
    if (!isUnderWay) return run(...parameters);
    return new Promise<boolean>((resolve) => {
      goOn.current = resolve;
    }).then((isRead) => (isRead ? run(...parameters) : undefined));
  });
}
