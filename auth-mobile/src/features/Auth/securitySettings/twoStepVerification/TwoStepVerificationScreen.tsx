import {
  Box,
  crashlyticsReport,
  formatPhoneNumber,
  LoadFailure,
  LoadingView,
  SafeArea,
  ScrollView,
  TypographyBox,
} from '@tolvar/common-kit';
import { Divider, InteractiveIcon, Switcher } from '@tolvar/design-system';
import { openOutside } from '@tolvar/platform/openers';
import { useContext } from 'react';
import { AppConfigsContext } from '../../config/appConfigs';
import { SETTINGS, t } from '../../locales/keys';
import type { ApiClient } from '../data/usersApi';
import {
  type TwoStepVerificationConfigs,
  useTwoStepVerification,
} from '../hooks/useTwoStepVerification';
import { InteractiveSettingsListItem } from '../listItem/InteractiveSettingsListItem';
import { NotSaved } from '../listItem/NotSaved';
import { SettingsListItem } from '../listItem/SettingsListItem';

export const TWO_STEP_VERIFICATION = {
  SCROLL: '2sv-settings-screen-scroll',
  DESCRIPTION: '2sv-settings-screen-description',
  CONTACT: '2sv-settings-screen-contact-title',
  LINK: '2sv-settings-screen-link',
  LOADING_VIEW: '2sv-settings-screen-loading-view',
  PHONE_NUMBER: '2sv-settings-screen-phone-number',
  EMAIL: '2sv-settings-screen-email-address',
  SECURITY: '2sv-settings-screen-added-security',
  TOGGLE: '2sv-settings-screen-verify-toggle',
  SWITCHER: '2sv-settings-screen-switcher',
} as const;

type TwoStepVerificationProps = { apiClient: ApiClient; configs?: TwoStepVerificationConfigs };

/** Where the client's codes go, and whether they are asked for one at every sign-in. */
export function TwoStepVerificationScreen(props: TwoStepVerificationProps) {
  const { mfaSettings, isLoading, configs, colors, ...settings } = useTwoStepVerification(props);
  const { textProps, textSecondaryProps, isNotSaved, onToggleVerification } = settings;
  const { authBaseUrl } = useContext(AppConfigsContext);
  const isOn = mfaSettings?.alwaysRequireMfa ?? false;

  const openIdentitySite = () => {
    if (!authBaseUrl) return;
    openOutside(authBaseUrl).catch((error) => crashlyticsReport(error, '[TwoStepVerification]'));
  };

  return (
    <SafeArea filterEdges={['top']} bg={colors.background}>
      <ScrollView parentId={TWO_STEP_VERIFICATION.SCROLL} contentContainerStyle={{ flexGrow: 1 }}>
        <TypographyBox variant="BodyM" mx={24} mt={16} testID={TWO_STEP_VERIFICATION.DESCRIPTION}>
          {t(SETTINGS.screens['2sv'].content)}
        </TypographyBox>
        <TypographyBox variant="Overline" m={24} testID={TWO_STEP_VERIFICATION.CONTACT}>
          {t(SETTINGS.screens['2sv'].contact)}
        </TypographyBox>
        <LoadingView isLoading={isLoading} parentId={TWO_STEP_VERIFICATION.LOADING_VIEW}>
          <SettingsListItem
            text={t(SETTINGS.screens['2sv'].phone)}
            textSecondary={formatPhoneNumber(mfaSettings?.verifiedPhoneNumber ?? '', 'dashed')}
            textProps={textProps}
            textSecondaryProps={textSecondaryProps}
            showBottomDivider={false}
            showIcon
            onPressIcon={configs?.onPressPhoneNumber ?? openIdentitySite}
            testID={TWO_STEP_VERIFICATION.PHONE_NUMBER}
          />
          <SettingsListItem
            text={t(SETTINGS.screens['2sv'].email)}
            textSecondary={mfaSettings?.verifiedEmailAddress ?? ''}
            textProps={textProps}
            textSecondaryProps={textSecondaryProps}
            showIcon
            onPressIcon={configs?.onPressEmail ?? openIdentitySite}
            testID={TWO_STEP_VERIFICATION.EMAIL}
          />
          <Box flexDirection="row" justifyContent="space-between" alignItems="center" m={24}>
            <TypographyBox variant="Overline" testID={TWO_STEP_VERIFICATION.CONTACT}>
              {t(SETTINGS.screens['2sv'].authenticatorApp)}
            </TypographyBox>
            <InteractiveIcon iconName="launch" iconSize="Medium" onPress={openIdentitySite} />
          </Box>
          <Divider variant="FadedLine" />
          <TypographyBox variant="BodyM" m={24} testID={TWO_STEP_VERIFICATION.DESCRIPTION}>
            {t(SETTINGS.screens['2sv'].authenticatorDescription)}
          </TypographyBox>
          <Divider variant="FadedLine" />
          <TypographyBox variant="Overline" m={24} testID={TWO_STEP_VERIFICATION.SECURITY}>
            {t(SETTINGS.screens['2sv'].addedSecurity)}
          </TypographyBox>
          {settings.hasFailed ? (
            <LoadFailure parentId={TWO_STEP_VERIFICATION.TOGGLE} onTryAgain={settings.onTryAgain} />
          ) : (
            <>
              <InteractiveSettingsListItem
                text={t(SETTINGS.screens['2sv'].verification)}
                onPress={onToggleVerification}
                testID={TWO_STEP_VERIFICATION.TOGGLE}
              >
                <Switcher
                  isSelected={isOn}
                  onChange={onToggleVerification}
                  accessibilityLabel={t(SETTINGS.screens['2sv'].verification)}
                  testID={`${TWO_STEP_VERIFICATION.SWITCHER}-${isOn ? 'on' : 'off'}`}
                />
              </InteractiveSettingsListItem>
              {isNotSaved && <NotSaved />}
            </>
          )}
        </LoadingView>
      </ScrollView>
    </SafeArea>
  );
}
