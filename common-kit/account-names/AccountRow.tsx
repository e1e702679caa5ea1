import { Icon } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { Box } from '../boxes/Box';
import { TouchableBox } from '../boxes/TouchableBox';
import { useAppTheme } from '../theme/appTheme';

type AccountRowProps = {
  onSelect: () => void;
  isSelected: boolean;
  isDisabled: boolean;
  py?: number;
  testID?: string;
  /** The account's name. */
  children: ReactNode;
};

/** An account in a menu to choose from. */
export const AccountRow = ({
  onSelect,
  isSelected,
  isDisabled,
  py = 12,
  testID,
  children,
}: AccountRowProps) => {
  const { primary } = useAppTheme().colors;
  return (
    <TouchableBox
      testID={testID}
      onPress={onSelect}
      disabled={isDisabled}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      pl={12}
      py={py}
    >
      <Box style={{ flexShrink: 1 }}>{children}</Box>
      {/* Keeps its place, so that all rows are as wide. */}
      <Box mx={8} opacity={isSelected ? 1 : 0}>
        <Icon name="check" size={24} fill={primary} />
      </Box>
    </TouchableBox>
  );
};
