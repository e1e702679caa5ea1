import { LINE_OF_BUSINESS } from '../model/constants';
import { en } from './en';

/** The same tree, with the full key of its text in place of each leaf. */
export type KeyTree<Texts> = {
  readonly [Name in keyof Texts]: Texts[Name] extends string ? string : KeyTree<Texts[Name]>;
};

function toKeys<Texts extends object>(texts: Texts, path: string): KeyTree<Texts> {
  const entries = Object.entries(texts).map(([name, value]) => {
    const inner = path ? `${path}.${name}` : name;
    return [
      name,
      typeof value === 'string' ? `${LINE_OF_BUSINESS}:${inner}` : toKeys(value, inner),
    ];
  });
  return Object.fromEntries(entries);
}

export const LOCALES = toKeys(en, '');
