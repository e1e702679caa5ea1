export type TranslationTree = { [key: string]: string | readonly string[] | TranslationTree };

const PLURAL = '_plural';

/** Texts name their plural "x_plural"; the library asks for "x_one" and "x_other". */
export function addPluralForms(tree: TranslationTree): TranslationTree {
  const result: TranslationTree = {};
  for (const [key, value] of Object.entries(tree)) {
    const isTree = typeof value === 'object' && !Array.isArray(value);
    result[key] = isTree ? addPluralForms(value as TranslationTree) : value;
    if (!key.endsWith(PLURAL)) continue;
    const single = key.slice(0, -PLURAL.length);
    result[`${single}_one`] = tree[single] ?? value;
    result[`${single}_other`] = value;
  }
  return result;
}
