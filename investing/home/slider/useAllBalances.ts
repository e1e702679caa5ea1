import { isAccountWithBalance } from '@tolvar/common-kit/accounts';
import { useEffect } from 'react';
import {
  selectAccounts,
  selectCurrentProductType,
  selectSelectedAccount,
} from '../../accounts/store/selectors';
import {
  selectAccountBalancesData,
  selectAllAccountBalancesData,
} from '../../balances/data/selectors';
import { fetchAccountBalances } from '../../balances/data/slice';
import { useAppDispatch, useAppSelector, useAppStore } from '../../store/hooks';

/**
 * The list of accounts shows what each is worth, and is sorted by it, while only the pages near the
 * one in front are drawn. So the others' balances are loaded here, after those of the page in front.
 */
export function useAllBalances() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const accounts = useAppSelector(selectAccounts);
  const isFirstThere = useAppSelector((state) => {
    const selected = selectSelectedAccount(state);
    const entry = selected?.isAllAccounts
      ? selectAllAccountBalancesData(selectCurrentProductType())(state)
      : selectAccountBalancesData(selected?.key)(state);
    return !!entry && !entry.isLoading && !!(entry.data || entry.error);
  });
  useEffect(() => {
    if (!isFirstThere) return;
    for (const account of accounts) {
      const isAsked = selectAccountBalancesData(account.key)(store.getState());
      if (!isAsked && isAccountWithBalance(account)) {
        void dispatch(fetchAccountBalances({ accountUuid: account.key }));
      }
    }
  }, [isFirstThere, accounts, dispatch, store]);
}
