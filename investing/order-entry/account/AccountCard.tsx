import { Box, getTestId, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { getAccountLabelStatus } from '@tolvar/common-kit/accounts';
import { Icon } from '@tolvar/design-system';
import { memo } from 'react';
import { AccountStatusLabel } from '../../accounts/names/accountStatus';
import type { AccountBalancesDTO } from '../../balances/data/replies';
import { getAccountCardLength, type OrderAccount } from './layout';
import { useAccountFigures } from './useAccountFigures';

type AccountCardProps = {
  testID: string;
  account: OrderAccount;
  balance?: AccountBalancesDTO | null;
  currency?: string;
  isSelected: boolean;
  onSelect: (account: OrderAccount) => void;
};

/** An account that the order can be placed in. */
export const AccountCard = memo(function AccountCard({
  testID,
  account,
  balance,
  currency,
  isSelected,
  onSelect,
}: AccountCardProps) {
  const { grey, green, transparent } = useAppTheme().colors;
  const figures = useAccountFigures(account, balance, currency);
  const status = getAccountLabelStatus(account);
  const isDisabled = status.isFrozen || status.isSuspended;
  const color = isDisabled ? grey.lvl4 : undefined;
  const labelColor = isDisabled ? grey.lvl4 : grey.lvl6;
  const idOf = (id: string) => getTestId({ baseId: testID, id });
  const rows = [
    { id: 'cash', ...figures.cash },
    { id: 'total-buying-power', ...figures.buyingPower },
  ];
  return (
    <TouchableBox
      height={getAccountCardLength(account)}
      justifyContent="center"
      pl={16}
      pr={24}
      disabled={isDisabled}
      onPress={() => onSelect(account)}
      role="radio"
      aria-checked={isSelected}
      testID={idOf(isSelected ? 'selected' : 'unselected')}
    >
      <Box flexDirection="row" alignItems="center">
        <Icon name="check" size={24} fill={isSelected ? green.lvl4 : transparent} />
        <TypographyBox
          variant="BodyS"
          flex={1}
          mx={8}
          numberOfLines={1}
          color={color}
          testID={idOf('acoount-name')}
        >
          {figures.name}
        </TypographyBox>
        <TypographyBox variant="BodyS" color={color} testID={idOf('total-equity-value')}>
          {figures.totalEquity}
        </TypographyBox>
      </Box>
      {rows.map(({ id, label, value }) => (
        <Box key={id} flexDirection="row" alignItems="center" ml={24} mt={4}>
          <TypographyBox variant="Note" mx={8} color={labelColor} testID={idOf(`${id}-label`)}>
            {label}
          </TypographyBox>
          <TypographyBox
            variant="Note"
            flex={1}
            textAlign="right"
            numberOfLines={1}
            color={color}
            testID={idOf(`${id}-value`)}
          >
            {value}
          </TypographyBox>
        </Box>
      ))}
      <Box ml={32}>
        <AccountStatusLabel
          status={status}
          isHighlighted
          topOffset={4}
          testID={idOf('status-label')}
        />
      </Box>
    </TouchableBox>
  );
});
