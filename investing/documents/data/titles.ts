import { localeAccountProductTypePath } from '@tolvar/common-kit/accounts';
import { textOf } from '../../locales/keys';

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

export const getProductLabel = (lobProductType = '') =>
  textOf(localeAccountProductTypePath, lobProductType.toUpperCase(), lobProductType);
