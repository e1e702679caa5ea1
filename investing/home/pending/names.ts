import {
  getLocalePath,
  type LocalePaths,
  localeAccountProductTypePath,
  productType,
} from '@tolvar/common-kit/accounts';
import type { Translate } from '../../accounts/model/options';

/** What a table doesn't know is shown as it came. */
export function nameOf(t: Translate, paths: LocalePaths, type: string) {
  const path = getLocalePath(paths, type);
  return path ? t(path) : type;
}

/** In the middle of a sentence: "self-directed", but "Sorvest". */
export function getProductName(t: Translate, product: string) {
  const name = nameOf(t, localeAccountProductTypePath, product);
  return product === productType.SORV ? name : name.toLocaleLowerCase();
}
