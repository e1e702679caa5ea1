import {
  Box,
  NavigationHeader,
  TypographyBox,
  useAppTheme,
  useSafeBoxInsets,
} from '@tolvar/common-kit';
import { Button, PageColumn } from '@tolvar/design-system';
import { DrawerButton } from '../../components/kit/DrawerButton';
import ThemedIcon from '../../components/kit/ThemedIcon';
import { LOCALES, t } from '../../locales/keys';
import { NAV_HEADER_HEIGHT } from '../model/home';

export const MAINTENANCE = {
  BASE: 'maintenance',
  TRY_AGAIN: 'maintenance-home-try-again',
  TITLE: 'maintenance-title',
} as const;

type MaintenanceProps = { onRefresh: () => void; parentId: string };

/** In place of the home when the client's accounts could not be loaded. */
export function Maintenance({ onRefresh, parentId }: MaintenanceProps) {
  const { red } = useAppTheme().colors;
  const { bottom: bottomInset } = useSafeBoxInsets(16);
  const id = `${parentId}-${MAINTENANCE.BASE}`;
  return (
    <Box flex={1}>
      <Box height={NAV_HEADER_HEIGHT} justifyContent="center">
        <NavigationHeader px={8} leftContent={<DrawerButton testID={id} />} testID={id} />
      </Box>
      <PageColumn>
        <Box flex={1} px={24} alignItems="center" justifyContent="center">
          <Box
            width={88}
            height={88}
            borderRadius={44}
            bg={red.lvl1}
            alignItems="center"
            justifyContent="center"
          >
            <ThemedIcon name="pageError" size={52} />
          </Box>
          <TypographyBox variant="BodyM" textAlign="center" mt={16} testID={MAINTENANCE.TITLE}>
            {t(LOCALES.common.error.service)}
          </TypographyBox>
        </Box>
        <Box mt={20} px={24} pb={bottomInset}>
          <Button
            title={t(LOCALES.common.tryAgain)}
            onPress={onRefresh}
            testID={MAINTENANCE.TRY_AGAIN}
          />
        </Box>
      </PageColumn>
    </Box>
  );
}
