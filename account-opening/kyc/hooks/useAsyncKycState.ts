import { useState } from 'react';
import { useKycFetch } from './useKycFetch';

/** What a screen lets the client change of the profile. Each new answer replaces it. */
export function useAsyncKycState<Answer, Value>(
  load: () => Promise<Answer>,
  select: (answer?: Answer) => Value,
) {
  const [origin, setOrigin] = useState<Answer>();
  const state = useState(() => select());
  const [, setValue] = state;
  const progress = useKycFetch(load, (answer) => {
    setOrigin(answer);
    setValue(() => select(answer));
  });
  return { state, origin, ...progress };
}
