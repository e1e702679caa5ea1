import { hideMaintenanceWarning, selectMaintenanceWarning } from '@tolvar/app';
import { Box, IconButton, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { MessageBox } from '../components/kit/MessageBox';
import { useAppDispatch, useAppSelector } from '../store/hooks';

/** What the firm has to say of its services today. It stays away once closed, until the firm is asked again. */
export function MaintenanceBanner() {
  const dispatch = useAppDispatch();
  const { red } = useAppTheme().colors;
  const { active, message } = useAppSelector(selectMaintenanceWarning);
  if (!active) return null;
  return (
    <MessageBox
      type="error"
      iconName="errorOutline"
      textAndIconColor={red.lvl5}
      style={{ borderRadius: 0 }}
    >
      <Box flexDirection="row">
        <TypographyBox variant="BodyS" color={red.lvl5} testID="banner-text" style={{ flex: 1 }}>
          {message}
        </TypographyBox>
        <IconButton
          iconName="clear"
          size={24}
          iconColor={red.lvl5}
          onPress={() => dispatch(hideMaintenanceWarning())}
          testID="banner-close"
        />
      </Box>
    </MessageBox>
  );
}
