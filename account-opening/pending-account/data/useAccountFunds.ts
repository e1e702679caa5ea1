import { getAccountBalances, getAccountMinimumFunding } from '../../api';
import type { PendingAccountProps } from '../props';
import { useSelectedFetch } from './useSelectedFetch';

const CURRENCY = 'CAD';

export function useAccountFunds({ accountUuid, isSelectedAccount }: PendingAccountProps) {
  const { data, isLoading, hasError, refresh } = useSelectedFetch(async () => {
    const [{ amount = 0 }, { totalEquity }] = await Promise.all([
      getAccountMinimumFunding(accountUuid),
      getAccountBalances(accountUuid),
    ]);
    const total = totalEquity?.combined.find(({ currencyCode }) => currencyCode === CURRENCY);
    return { minimumFunding: amount, totalBalance: total?.amount ?? 0 };
  }, isSelectedAccount);
  return {
    minimumFunding: data?.minimumFunding ?? 0,
    totalBalance: data?.totalBalance ?? 0,
    isAccountFundsLoading: isLoading,
    hasAccountFundsError: hasError,
    refreshAccountFunds: refresh,
  };
}
