import type { AccountsState } from '../accounts/store/slice';
import type { BalancesState } from '../balances/data/slice';

/** What investing keeps in the central store. Type only: nothing that reads it pulls in a reducer. */
export type RootState = {
  accounts: AccountsState;
  balances: BalancesState;
};
