import { createAccountItem } from '@tolvar/common-kit/account-names';
import { AccountStatusLabel } from '../names/accountStatus';
import { FormattedAccountName } from '../names/FormattedAccountName';

export const AccountItemPure = createAccountItem({ FormattedAccountName, AccountStatusLabel });
