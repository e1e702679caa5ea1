/** The same tree, with the full key of its text or list in place of each leaf. */
type KeyTree<Texts> = {
  readonly [Name in keyof Texts]: Texts[Name] extends string | readonly string[]
    ? string
    : KeyTree<Texts[Name]>;
};

/** Names a package's texts, so that one that isn't there doesn't compile. */
export function nameTexts<Texts extends object>(texts: Texts, place: string): KeyTree<Texts> {
  const entries = Object.entries(texts).map(([name, value]) => {
    const inner = place.endsWith(':') ? place + name : `${place}.${name}`;
    return [
      name,
      typeof value === 'string' || Array.isArray(value) ? inner : nameTexts(value, inner),
    ];
  });
  return Object.fromEntries(entries);
}
