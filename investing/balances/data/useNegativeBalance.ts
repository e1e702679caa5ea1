import type { AccountOption } from '@tolvar/common-kit/accounts';
import { CURRENCY_MODE } from '@tolvar/common-kit/money';
import { useMemo } from 'react';
import { useBalanceData } from './useBalance';
import {
  BalanceCategory,
  getCategoryBalanceValue,
  getSDMarginNegativeCashes,
  shouldShowNegativeMEBalanceBanner,
} from './values';

type Options = { account?: AccountOption | null; productType?: string };

/** Whether cash below zero needs a warning. Reads what is loaded, never loads. */
export function useNegativeBalance({ account, productType }: Options) {
  const accountUuid = account?.isAllAccounts ? undefined : account?.key;
  const { data } = useBalanceData({
    accountUuid,
    productType: productType ?? account?.productType,
  });

  const isNegativeME = useMemo(() => {
    if (!data) return false;
    const cash = getCategoryBalanceValue(BalanceCategory.Cash, data, CURRENCY_MODE.CAD_COMBINED);
    return shouldShowNegativeMEBalanceBanner(
      cash,
      account?.productType,
      account?.accountDetailType,
    );
  }, [data, account?.productType, account?.accountDetailType]);

  const isSDMarginBorrowing = useMemo(() => {
    const { CAD, USD } = getSDMarginNegativeCashes(account, data);
    return Boolean(CAD || USD);
  }, [account, data]);

  return { data, isNegativeME, isSDMarginBorrowing };
}
