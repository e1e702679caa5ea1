import { translate } from '@tolvar/common-kit/translation';
import { useMemo } from 'react';

type Texts<Code extends string> = Record<Code, string>;

/** From error code to text: the host's own where it gave one, else the one with the key in `keys`. */
export function useErrorTexts<Code extends string>(
  keys: Texts<Code>,
  customErrors: Partial<Texts<NoInfer<Code>>> = {},
): Texts<Code> {
  const texts = JSON.stringify(
    Object.entries<string>(keys).map(([code, key]) => [
      code,
      customErrors[code as Code] ?? translate(key),
    ]),
  );
  // The same object as long as no text changes.
  return useMemo(() => Object.fromEntries(JSON.parse(texts)) as Texts<Code>, [texts]);
}
