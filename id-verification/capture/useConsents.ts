import { useState } from 'react';
import type { ConsentProps } from './Consent';

/** What the client agrees to before the camera opens. */
export function useConsents<Name extends string>(names: readonly Name[]) {
  // A name is missing until the client answers or tries to go on without it.
  const [consents, setConsents] = useState<Partial<Record<Name, boolean>>>({});
  return {
    consentTo: (name: Name): ConsentProps => ({
      isAccepted: consents[name] === true,
      hasError: consents[name] === false,
      onChange: (isAccepted) => setConsents((before) => ({ ...before, [name]: isAccepted })),
    }),
    /** Goes on when all are given, and marks those that are missing. */
    ifAllGiven: (goOn: () => void) => {
      const missing = names.filter((name) => !consents[name]);
      if (!missing.length) return goOn();
      const refused = Object.fromEntries(missing.map((name) => [name, false]));
      setConsents((before) => ({ ...before, ...refused }));
    },
  };
}
