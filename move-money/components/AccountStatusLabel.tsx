import { AccountStatusBadge, type AccountStatusBadgeProps } from '@tolvar/common-kit/account-names';
import { type AccountLabelStatus, getAccountStatusKey } from '@tolvar/common-kit/accounts';
import { useTypedTranslation } from '../locales/useTypedTranslation';

export function useAccountStatusChip(status: AccountLabelStatus | undefined) {
  const { t } = useTypedTranslation();
  const statusKey = getAccountStatusKey(status);
  return {
    statusKey,
    label: statusKey ? t(`common.accountPlatformStatus.${statusKey}`) : '',
    badgeType: status?.isRestricted ? ('Pending' as const) : ('Default' as const),
  };
}

type AccountStatusLabelProps = Omit<AccountStatusBadgeProps, 'label' | 'isPending'> & {
  status?: AccountLabelStatus;
};

/** Marks an account that the trading platform holds back. */
export function AccountStatusLabel({ status, ...props }: AccountStatusLabelProps) {
  const { statusKey, label, badgeType } = useAccountStatusChip(status);
  if (!statusKey) return null;
  return <AccountStatusBadge {...props} label={label} isPending={badgeType === 'Pending'} />;
}
