import { useAnalyticsV2 } from '@tolvar/app';
import { useCallback } from 'react';

type Value = string | number | undefined;

/** Logs what the client did: a word and the values that go with it. */
export function useDocumentEvents() {
  const { onLogEvent } = useAnalyticsV2();
  const log = useCallback(
    (action: 'click' | 'dropdown', word: string, values: Value[]) =>
      onLogEvent('tolvarmobile_interaction', { action, field_name: [word, ...values].join('|') }),
    [onLogEvent],
  );
  return {
    logClick: (word: string, ...values: Value[]) => log('click', word, values),
    logChoice: (word: string, ...values: Value[]) => log('dropdown', word, values),
  };
}
