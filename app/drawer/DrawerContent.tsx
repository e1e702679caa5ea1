import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { Box, getTestIdProps, TouchableBox, TypographyBox } from '@tolvar/common-kit';
import { useTheme } from '@tolvar/common-kit/shell-context';
import { useTranslation } from '@tolvar/common-kit/translation';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLogout } from '../services/useLogout';

const baseId = 'engine-drawer-content';

export function DrawerContent({ navigation }: DrawerContentComponentProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('engine:menu');
  const { logout } = useLogout();
  const { top } = useSafeAreaInsets();
  return (
    <Box flex={1} bg={colors.background} pt={top + 16} px={24}>
      <TouchableBox onPress={navigation.closeDrawer} testID={`${baseId}-close`}>
        <TypographyBox>{t('cancel')}</TypographyBox>
      </TouchableBox>
      <TouchableBox
        mt={24}
        onPress={logout}
        testID={getTestIdProps({ baseId, id: 'log-out' }).testID}
      >
        <TypographyBox variant="Cta2">{t('items.logOut')}</TypographyBox>
      </TouchableBox>
    </Box>
  );
}
