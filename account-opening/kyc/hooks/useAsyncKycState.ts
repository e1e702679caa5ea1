import { useState } from 'react';
import { useKycFetch } from './useKycFetch';

/** What a screen lets the client change of the profile. Each new answer replaces it. */
export function useAsyncKycState<Answer, Value>(
  load: () => Promise<Answer>,
  select: (answer?: Answer) => Value,
) {
  const [{ origin, formKey }, setRead] = useState<{ origin?: Answer; formKey: number }>({
    formKey: 0,
  });
  const state = useState(() => select());
  const [, setValue] = state;
  const progress = useKycFetch(load, (answer) => {
    setRead((last) => ({ origin: answer, formKey: last.formKey + 1 }));
    setValue(() => select(answer));
  });
  return {
    state,
    origin,
    /** A form that keeps its own values takes it as its key, and starts anew with each answer. */
    formKey,
    ...progress,
  };
}
