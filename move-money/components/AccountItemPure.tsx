import { getTestId, useAppTheme } from '@tolvar/common-kit';
import {
  ACCOUNT_ITEM_ID,
  AccountLabelsSize,
  AccountRow,
  type AccountTextSize,
} from '@tolvar/common-kit/account-names';
import {
  type Account,
  type AccountFormat,
  AccountFormatTypes,
  getAccountLabelStatus,
} from '@tolvar/common-kit/accounts';
import { memo } from 'react';
import { AccountStatusLabel } from './AccountStatusLabel';
import { FormattedAccountName } from './FormattedAccountName';

type AccountItemProps = {
  onSelect: () => void;
  account: Account;
  parentId?: string;
  baseId?: string;
  index?: number;
  accountTextSize?: AccountTextSize;
  accountFormatType?: AccountFormat;
  isNicknameEnabled?: boolean;
  showStatusLabel?: boolean;
  isSelected?: boolean;
  /** Accounts that are frozen or suspended can't be chosen. */
  hasDisabledState?: boolean;
};

/** An account in a menu to choose from. */
export const AccountItemPure = memo(function AccountItem({
  onSelect,
  account,
  parentId,
  baseId,
  index,
  accountTextSize = AccountLabelsSize.Tiny,
  accountFormatType = AccountFormatTypes.Compact,
  isNicknameEnabled = false,
  showStatusLabel = true,
  isSelected = false,
  hasDisabledState = true,
}: AccountItemProps) {
  const { textDisabled } = useAppTheme().colors;
  const status = getAccountLabelStatus(account);
  const isDisabled = hasDisabledState && (status.isFrozen || status.isSuspended);
  const color = isDisabled ? textDisabled : undefined;
  return (
    <AccountRow
      testID={getTestId({ parentId, baseId, id: 'account', index })}
      onSelect={onSelect}
      isSelected={isSelected}
      isDisabled={isDisabled}
      py={isNicknameEnabled && account.nickname ? 8 : 12}
    >
      <FormattedAccountName
        account={account}
        type={accountFormatType}
        textSize={accountTextSize}
        labelLines={2}
        labelColor={color}
        subLabelColor={color}
        staticId={getTestId({ parentId, baseId, id: `option-${account.key}` })}
      >
        {showStatusLabel && (
          <AccountStatusLabel
            status={status}
            isHighlighted
            topOffset={4}
            testID={`${ACCOUNT_ITEM_ID.ACCOUNT_STATUS_LABEL}-${account.key}`}
          />
        )}
      </FormattedAccountName>
    </AccountRow>
  );
});
