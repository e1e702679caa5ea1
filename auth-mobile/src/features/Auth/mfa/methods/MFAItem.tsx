import { Box, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Card, Icon } from '@tolvar/design-system';
import type { ReactElement } from 'react';

type MFAItemProps = {
  Icon: ReactElement;
  title: string;
  /** Where the code goes. */
  description?: string;
  onPress: () => void;
  testID: string;
};

export function MFAItem({ Icon: picture, title, description, onPress, testID }: MFAItemProps) {
  const { colors } = useAppTheme();
  return (
    <TouchableBox accessibilityRole="button" onPress={onPress} testID={testID}>
      <Card>
        <Box flexDirection="row" alignItems="center" gap={16}>
          {picture}
          <Box flex={1}>
            <TypographyBox variant="BodyS">{title}</TypographyBox>
            {!!description && <TypographyBox variant="Cta1">{description}</TypographyBox>}
          </Box>
          <Icon name="chevronRight" size={24} fill={colors.textSecondary} />
        </Box>
      </Card>
    </TouchableBox>
  );
}
