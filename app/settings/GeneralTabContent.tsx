import { Box, ScrollView, selectTheme, TypographyBox } from '@tolvar/common-kit';
import { MenuListItemsGroup } from '@tolvar/common-kit/shell-widgets';
import { Icon } from '@tolvar/design-system';
import { useSelector } from 'react-redux';
import { ProdRoute } from '../model/routes';
import { selectPushNotificationSettingsEnabled } from '../store/maintenance';
import { LOCALES, t } from '../translations/keys';

const texts = LOCALES.menu.settings;
const themeNames = LOCALES.menu.colourThemeSettings.colourTheme.themeVariants;

const displayId = 'engine-display-settings-display-mode';
const rowId = (id: string) => `engine-settings-screen-${id}-menu-list-item-name-text-box`;

/** What doesn't depend on a line of business. */
export function GeneralTabContent() {
  const hasPushNotificationSettings = useSelector(selectPushNotificationSettingsEnabled);
  return (
    <ScrollView parentId="engine-settings-screen" contentContainerStyle={{ padding: 24 }}>
      <MenuListItemsGroup
        title={t(texts.display.title)}
        items={[
          {
            name: t(texts.display.colourTheme.screenName),
            route: ProdRoute.ColourThemeSettings,
            suffix: <ThemeChoice />,
            testId: `${displayId}-title-menu-list-item-name-text-box`,
          },
        ]}
      />
      {hasPushNotificationSettings && (
        <MenuListItemsGroup
          title={t(texts.menu.pushNotification)}
          items={[
            {
              name: t(texts.pushNotification.screenName),
              route: ProdRoute.PushNotificationSettings,
              testId: rowId('0-push-notification'),
            },
          ]}
        />
      )}
      <MenuListItemsGroup
        title={t(texts.menu.security)}
        items={[
          {
            name: t(texts.device.screenName),
            route: ProdRoute.TrustedDevicesSettings,
            testId: rowId('0-trusted-devices'),
          },
          {
            name: t(texts.biometric.screenName),
            route: ProdRoute.BiometricSettings,
            testId: rowId('1-biometrics'),
          },
          {
            name: t(texts.verification.screenName),
            route: ProdRoute.TwoStepVerificationSettings,
            testId: rowId('2-2-step-verification'),
          },
        ]}
      />
    </ScrollView>
  );
}

function ThemeChoice() {
  const theme = useSelector(selectTheme);
  return (
    <Box flexDirection="row" alignItems="center">
      <TypographyBox mr={8} testID={`${displayId}-sub-title`}>
        {t(themeNames[theme] ?? '', { defaultValue: '--' })}
      </TypographyBox>
      <Icon name="chevronRight" size={24} />
    </Box>
  );
}
