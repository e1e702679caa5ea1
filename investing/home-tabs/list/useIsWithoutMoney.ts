import { type AccountOption, productType } from '@tolvar/common-kit/accounts';
import { CURRENCY_MODE, getCombinedCurrencyValue } from '@tolvar/common-kit/money';
import { useBalance } from '../../balances/data/useBalance';

/** A self-directed page that is worth nothing. One whose balance isn't known yet may be. */
export function useIsWithoutMoney({
  key,
  productType: type,
  isAllAccounts = false,
}: AccountOption) {
  const { data } = useBalance(key, type ?? productType.ALL, isAllAccounts);
  const equity = getCombinedCurrencyValue(data?.totalEquity, CURRENCY_MODE.CAD_COMBINED);
  return equity?.amount === 0 && type !== productType.SORV;
}
