import { Box, TypographyBox } from '@tolvar/common-kit';
import { useTheme } from '@tolvar/common-kit/shell-context';
import { Spinner, Switcher } from '@tolvar/design-system';

type Props = {
  title: string;
  description: string;
  isEnabled: boolean;
  onPress: () => void;
  isLoading: boolean;
  notificationGroupID: string;
  testID: string;
};

export function PushNotificationGroup({
  title,
  description,
  isEnabled,
  onPress,
  isLoading,
  notificationGroupID,
  testID,
}: Props) {
  const { textSecondary } = useTheme().colors;
  const id = `${testID}-group-${notificationGroupID}`;
  return (
    <Box flexDirection="row" alignItems="center" py={16}>
      <Box flex={1} mr={24}>
        <TypographyBox testID={`${id}-title`}>{title}</TypographyBox>
        <TypographyBox variant="Note" mt={4} color={textSecondary} testID={`${id}-description`}>
          {description}
        </TypographyBox>
      </Box>
      <Box minWidth={32} alignItems="center">
        {isLoading ? (
          <Spinner
            type="solid"
            color="green"
            size="small"
            testID={`${id}-update-setting-loading-spinner`}
          />
        ) : (
          <Switcher
            isSelected={isEnabled}
            onChange={onPress}
            aria-label={title}
            testID={`${id}-switcher`}
          />
        )}
      </Box>
    </Box>
  );
}
