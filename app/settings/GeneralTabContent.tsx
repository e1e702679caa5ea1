import { Box, ScrollView, selectTheme, TypographyBox } from '@tolvar/common-kit';
import { MenuListItemsGroup } from '@tolvar/common-kit/shell-widgets';
import { useTranslation } from '@tolvar/common-kit/translation';
import { Icon } from '@tolvar/design-system';
import { useSelector } from 'react-redux';
import { ProdRoute } from '../model/routes';
import { selectPushNotificationSettingsEnabled } from '../store/maintenance';

const displayId = 'engine-display-settings-display-mode';
const rowId = (id: string) => `engine-settings-screen-${id}-menu-list-item-name-text-box`;

/** What doesn't depend on a line of business. */
export function GeneralTabContent() {
  const { t } = useTranslation('engine:menu.settings');
  const hasPushNotificationSettings = useSelector(selectPushNotificationSettingsEnabled);
  return (
    <ScrollView parentId="engine-settings-screen" contentContainerStyle={{ padding: 24 }}>
      <MenuListItemsGroup
        title={t('display.title')}
        items={[
          {
            name: t('display.colourTheme.screenName'),
            route: ProdRoute.ColourThemeSettings,
            suffix: <ThemeChoice />,
            testId: `${displayId}-title-menu-list-item-name-text-box`,
          },
        ]}
      />
      {hasPushNotificationSettings && (
        <MenuListItemsGroup
          title={t('menu.pushNotification')}
          items={[
            {
              name: t('pushNotification.screenName'),
              route: ProdRoute.PushNotificationSettings,
              testId: rowId('0-push-notification'),
            },
          ]}
        />
      )}
      <MenuListItemsGroup
        title={t('menu.security')}
        items={[
          {
            name: t('device.screenName'),
            route: ProdRoute.TrustedDevicesSettings,
            testId: rowId('0-trusted-devices'),
          },
          {
            name: t('biometric.screenName'),
            route: ProdRoute.BiometricSettings,
            testId: rowId('1-biometrics'),
          },
          {
            name: t('verification.screenName'),
            route: ProdRoute.TwoStepVerificationSettings,
            testId: rowId('2-2-step-verification'),
          },
        ]}
      />
    </ScrollView>
  );
}

function ThemeChoice() {
  const { t } = useTranslation('engine:menu.colourThemeSettings.colourTheme.themeVariants');
  const theme = useSelector(selectTheme);
  return (
    <Box flexDirection="row" alignItems="center">
      <TypographyBox mr={8} testID={`${displayId}-sub-title`}>
        {t(theme, { defaultValue: '--' })}
      </TypographyBox>
      <Icon name="chevronRight" size={24} />
    </Box>
  );
}
