import {
  type AccountOption,
  holdStatuses,
  isAccountWithBalance,
  isPendingApplicationStatus,
  pendingStatuses,
} from '@tolvar/common-kit/accounts';

/** Which kind of page an account gets. One that was just approved is pending and has a balance. */
export function useAccountStatus({ account }: { account: Pick<AccountOption, 'accountStatus'> }) {
  const status = account.accountStatus ?? '';
  return {
    isPendingAccountApplication: isPendingApplicationStatus(account),
    isPendingAccount: pendingStatuses.includes(status),
    isHoldAccount: holdStatuses.includes(status),
    isAccountWithBalance: isAccountWithBalance(account),
  };
}
