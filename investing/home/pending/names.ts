import { localeAccountProductTypePath, productType } from '@tolvar/common-kit/accounts';
import { textOf } from '../../locales/keys';

/** In the middle of a sentence: "self-directed", but "Sorvest". */
export function getProductName(product: string) {
  const name = textOf(localeAccountProductTypePath, product, product);
  return product === productType.SORV ? name : name.toLocaleLowerCase();
}
