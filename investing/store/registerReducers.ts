import { ReduxManager } from '@tolvar/app';
import accounts from '../accounts/store/slice';
import balances from '../balances/data/slice';

export const registerReducers = () => ReduxManager.addReducers({ accounts, balances });
