import { getLocalePath, localeAccountProductTypePath } from '@tolvar/common-kit/accounts';
import type { useIATranslation } from '../../locales/useIATranslation';

export type Translate = ReturnType<typeof useIATranslation>['t'];

type AccountNames = { accountName?: string; accountNumber?: string; accountType?: string };

/** For example "Margin - 10000002". */
export function formatDocumentSectionTitle({
  accountName = '',
  accountNumber = '',
  accountType = '',
}: AccountNames) {
  if (!accountName || !accountNumber) return accountName || accountNumber || accountType;
  return `${accountName.split(' ').at(-1)} - ${accountNumber}`;
}

export const getProductLabel = (t: Translate, lobProductType = '') => {
  const type = lobProductType.toUpperCase();
  return t([getLocalePath(localeAccountProductTypePath, type), lobProductType]);
};
