import { createAccountItem } from '@tolvar/common-kit/account-names';
import { AccountStatusLabel } from './AccountStatusLabel';
import { FormattedAccountName } from './FormattedAccountName';

export const AccountItemPure = createAccountItem({ FormattedAccountName, AccountStatusLabel });
