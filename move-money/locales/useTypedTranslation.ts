import { addTexts, translate } from '@tolvar/common-kit/translation';
import { en } from './en';
import { moveMoneyNamespace } from './namespace';

addTexts(moveMoneyNamespace, en);

type Name<Texts> = keyof Texts & (string | number);

type Leaf<Texts> = {
  [Key in Name<Texts>]: Texts[Key] extends string ? `${Key}` : `${Key}.${Leaf<Texts[Key]>}`;
}[Name<Texts>];

/** The place of a text: one that isn't there doesn't compile. */
export type TextKey = Leaf<typeof en>;

type Options = Record<string, unknown>;

/** A key that depends on the firm's words comes with what to show where it has no text. */
function t(key: TextKey | readonly [key: string, fallback: string], options?: Options): string {
  const [place, fallback] = typeof key === 'string' ? [key] : key;
  return translate(`${moveMoneyNamespace}:${place}`, { defaultValue: fallback, ...options });
}

const translation = { t };

export const useTypedTranslation = () => translation;
