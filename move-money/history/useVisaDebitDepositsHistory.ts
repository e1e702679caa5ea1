import type { Account } from '@tolvar/common-kit/accounts';
import { useState } from 'react';
import { getAccountDepositHistoryRequest } from '../api/deposits';
import { getLastMonth } from '../model/days';
import { useHistoryList } from './useHistoryList';

export type ShownAccount = {
  selectedAccount?: Account;
  isAllAccountsSelected: boolean;
};

/** Deposits by debit card and e-transfer. */
export function useVisaDebitDepositsHistory({
  selectedAccount,
  isAllAccountsSelected,
}: ShownAccount) {
  const [period] = useState(getLastMonth);
  const { data = [], ...list } = useHistoryList(getAccountDepositHistoryRequest, {
    ...period,
    accountUuid: isAllAccountsSelected ? undefined : selectedAccount?.key,
  });
  return { ...list, deposits: data.filter(({ requestId }) => requestId) };
}
