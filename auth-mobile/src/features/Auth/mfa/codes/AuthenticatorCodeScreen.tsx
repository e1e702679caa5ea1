import { useScreenNavigation } from '@tolvar/common-kit';
import { useTranslation } from '@tolvar/common-kit/translation';
import { useState } from 'react';
import { DeviceTypes, EventName, useAmplitude } from '../../analytics';
import { AuthRoute } from '../../navigation/routes';
import { CodeScreen } from './CodeScreen';
import { MAX_LENGTH_CODE } from './codeRules';
import { MethodBlock } from './MethodBlock';
import { OtherWay } from './OtherWay';
import { useCode } from './useCode';

/** Takes the code that the client's authenticator app shows. */
export function AuthenticatorCodeScreen() {
  const { t } = useTranslation('auth:screens');
  const { enableTrustedDevice, isTrustDevice, setIsTrustDevice, onRecoveryCode, ...screen } =
    useAuthenticatorCodeScreen();

  return (
    <CodeScreen
      {...screen}
      title={t('mfaAuthenticator.title')}
      method={
        <MethodBlock method={DeviceTypes.Authenticator} text={t('mfaAuthenticator.description')} />
      }
      inputProps={{
        label: t('mfaAuthenticator.inputLabel'),
        keyboardType: 'decimal-pad',
        autoComplete: 'one-time-code',
        textContentType: 'oneTimeCode',
        maxLength: MAX_LENGTH_CODE,
      }}
      trust={
        enableTrustedDevice ? { value: isTrustDevice, onValueChange: setIsTrustDevice } : undefined
      }
      submitLabel={t('mfaVerification.buttonSubmitLabel')}
    >
      <OtherWay
        title={t('mfaRecoveryCode.buttonTitle')}
        label={t('mfaRecoveryCode.buttonLabel')}
        onPress={onRecoveryCode}
        testID="recovery-button"
      />
    </CodeScreen>
  );
}

export function useAuthenticatorCodeScreen() {
  const { onTrack } = useAmplitude();
  const { goOn } = useScreenNavigation();
  const [isTrustDevice, setIsTrustDevice] = useState(false);

  const { service, network, ...field } = useCode({
    requiredKey: 'auth:screens.mfaAuthenticator.errors.authenticatorInputRequired',
    invalidKey: 'auth:screens.mfaVerification.errors.invalidCode',
    validate: async (code, { onValidateTOTP }) => {
      const { Authenticator } = DeviceTypes;
      if (!(await onValidateTOTP(Authenticator, code, isTrustDevice))) return;
      onTrack({ eventName: EventName.mfaVerified, mfa: Authenticator });
    },
  });

  return {
    ...field,
    isLoading: service.isLoading,
    isTrustDevice,
    setIsTrustDevice,
    enableTrustedDevice: service.enableTrustedDevice,
    onRecoveryCode: () => goOn(AuthRoute.RecoveryCode),
    isNetworkErrorModalVisible: network.isNetworkErrorModalVisible,
    onRefreshNetwork: () => network.setIsNetworkErrorModalVisible(network.isNetworkError),
    signOutFromApp: service.signOutFromApp,
  };
}
