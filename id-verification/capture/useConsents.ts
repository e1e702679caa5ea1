import { useState } from 'react';
import type { ConsentProps } from './Consent';

type Answer = { isAccepted: boolean; hasError: boolean };

const OPEN: Answer = { isAccepted: false, hasError: false };

/** What the client agrees to before the camera opens. */
export function useConsents<Name extends string>(names: readonly Name[]) {
  const [answers, setAnswers] = useState<Partial<Record<Name, Answer>>>({});
  const answerOf = (name: Name) => answers[name] ?? OPEN;
  return {
    consentTo: (name: Name): ConsentProps => ({
      ...answerOf(name),
      onChange: (isAccepted) =>
        setAnswers((before) => ({ ...before, [name]: { isAccepted, hasError: !isAccepted } })),
    }),
    /** Goes on when all are given, and marks those that are missing. */
    ifAllGiven: (goOn: () => void) => {
      const missing = names.filter((name) => !answerOf(name).isAccepted);
      if (!missing.length) return goOn();
      const marked = missing.map((name) => [name, { isAccepted: false, hasError: true }]);
      setAnswers((before) => ({ ...before, ...Object.fromEntries(marked) }));
    },
  };
}
