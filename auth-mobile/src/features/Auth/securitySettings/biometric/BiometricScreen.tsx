import { SafeArea, SpinnerBox } from '@tolvar/common-kit';
import { Switcher } from '@tolvar/design-system';
import { EXPLANATIONS_HIDE, useBiometric } from '../../biometric/useBiometric';
import { SETTINGS, t } from '../../locales/keys';
import { InteractiveSettingsListItem } from '../listItem/InteractiveSettingsListItem';

export const BIOMETRIC = {
  BASE: 'biometric',
  EXPLANATIONS_HIDE,
  SWITCH_LIST_ITEM: 'biometric-biometry-switch-item',
  SWITCH: 'biometric-biometry-switch',
} as const;

/** Turns signing in by finger or face on and off. */
export function BiometricScreen() {
  const {
    colors,
    isLoading,
    isEnrolled,
    biometryTypeText,
    isBiometryToggleDisabled,
    onToggleBiometry,
  } = useBiometric();

  return (
    <SafeArea filterEdges={['top']} bg={colors.background}>
      {isLoading ? (
        <SpinnerBox flex={1} alignItems="center" justifyContent="center" size="small" />
      ) : (
        <InteractiveSettingsListItem
          text={t(SETTINGS.screens.biometric.header, { biometryType: biometryTypeText })}
          textSecondary={t(SETTINGS.screens.biometric.description)}
          disabled={isBiometryToggleDisabled}
          onPress={onToggleBiometry}
          testID={BIOMETRIC.SWITCH_LIST_ITEM}
        >
          <Switcher
            isSelected={isEnrolled}
            isDisabled={isBiometryToggleDisabled}
            onChange={onToggleBiometry}
            accessibilityLabel={t(SETTINGS.screens.biometric.header, {
              biometryType: biometryTypeText,
            })}
            testID={BIOMETRIC.SWITCH}
          />
        </InteractiveSettingsListItem>
      )}
    </SafeArea>
  );
}
