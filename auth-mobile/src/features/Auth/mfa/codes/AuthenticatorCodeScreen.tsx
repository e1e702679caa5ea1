import { useScreenNavigation } from '@tolvar/common-kit';
import { useState } from 'react';
import { DeviceTypes, EventName, useAmplitude } from '../../analytics';
import { LOCALES, t } from '../../locales/keys';
import { AuthRoute } from '../../navigation/routes';
import { CodeScreen } from './CodeScreen';
import { dropBlanks, MAX_LENGTH_CODE } from './codeRules';
import { MethodBlock } from './MethodBlock';
import { OtherWay } from './OtherWay';
import { useCode } from './useCode';

const texts = LOCALES.screens;

/** Takes the code that the client's authenticator app shows. */
export function AuthenticatorCodeScreen() {
  const { enableTrustedDevice, isTrustDevice, setIsTrustDevice, onRecoveryCode, ...screen } =
    useAuthenticatorCodeScreen();

  return (
    <CodeScreen
      {...screen}
      title={t(texts.mfaAuthenticator.title)}
      method={
        <MethodBlock
          method={DeviceTypes.Authenticator}
          text={t(texts.mfaAuthenticator.description)}
        />
      }
      inputProps={{
        label: t(texts.mfaAuthenticator.inputLabel),
        keyboardType: 'decimal-pad',
        autoComplete: 'one-time-code',
        textContentType: 'oneTimeCode',
      }}
      trust={
        enableTrustedDevice ? { value: isTrustDevice, onValueChange: setIsTrustDevice } : undefined
      }
      submitLabel={t(texts.mfaVerification.buttonSubmitLabel)}
    >
      <OtherWay
        title={t(texts.mfaRecoveryCode.buttonTitle)}
        label={t(texts.mfaRecoveryCode.buttonLabel)}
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
    requiredKey: texts.mfaAuthenticator.errors.authenticatorInputRequired,
    invalidKey: texts.mfaVerification.errors.invalidCode,
    clean: (text) => dropBlanks(text, MAX_LENGTH_CODE),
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
