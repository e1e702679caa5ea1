import { translate } from '@tolvar/common-kit/translation';
import { LOCALES } from './keys';

type Options = Record<string, unknown>;
type Selector = (locales: typeof LOCALES) => string;

/** A key, a way to one through the tree, or a key with what to show where it has no text. */
export type IAKey =
  string | undefined | Selector | readonly [key: string | undefined, fallback: string];

function t(key: IAKey, options?: Options): string {
  if (typeof key === 'function') return translate(key(LOCALES), options);
  if (typeof key === 'string') return translate(key, options);
  if (!key) return '';
  const [wanted, fallback] = key;
  if (!wanted) return fallback;
  const text = translate(wanted, options);
  return text === wanted ? fallback : text;
}

const translation = { t };

export const useIATranslation = () => translation;
