export {
  ACCOUNT_ITEM_ID,
  ACCOUNT_NICKNAME_ID,
  AccountLabelsSize,
  AccountName,
  type AccountNameLook,
  AccountSelectorIcon,
  patchSize,
} from './AccountName';

export { AccountStatusBadge, type AccountStatusBadgeProps } from './AccountStatusBadge';
export { createAccountItem } from './createAccountItem';
