import { useLogoutDialog } from '@tolvar/auth-mobile';
import { Box, getTestId, getTestIdProps, TouchableBox, TypographyBox } from '@tolvar/common-kit';
import { useTheme } from '@tolvar/common-kit/shell-context';
import { appVersion, buildNumber } from '@tolvar/platform/device';
import { LOCALES, t } from '../translations/keys';

const texts = LOCALES.menu;

const baseId = 'engine-drawer-content';
const version = `v${appVersion} (${buildNumber})`;

export function DrawerFooter({ onLogout }: { onLogout: () => void }) {
  const { textSecondary } = useTheme().colors;
  const { handleLogout } = useLogoutDialog(onLogout);
  return (
    <Box flex={1} justifyContent="flex-end" alignItems="center" pb={24}>
      <TouchableBox
        p={12}
        role="button"
        onPress={handleLogout}
        testID={getTestId({ baseId, id: 'log-out' })}
      >
        <TypographyBox variant="Cta2" {...getTestIdProps({ baseId, id: 'log-out-label' })}>
          {t(texts.items.logOut)}
        </TypographyBox>
      </TouchableBox>
      <TypographyBox
        variant="Note"
        color={textSecondary}
        textAlign="center"
        mt={8}
        {...getTestIdProps({ baseId, id: 'current-version' })}
      >
        {t(texts.currentVersion, { version })}
      </TypographyBox>
    </Box>
  );
}
