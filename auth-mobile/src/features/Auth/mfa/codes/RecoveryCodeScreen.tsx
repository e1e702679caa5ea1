import { useTranslation } from '@tolvar/common-kit/translation';
import { DeviceTypes } from '../../analytics';
import { CodeScreen } from './CodeScreen';
import { MAX_LENGTH_RECOVERY_CODE } from './codeRules';
import { MethodBlock } from './MethodBlock';
import { useCode } from './useCode';

/** Takes one of the codes that the client keeps for when their authenticator app is out of reach. */
export function RecoveryCodeScreen() {
  const { t } = useTranslation('auth:screens.mfaRecoveryCode');
  return (
    <CodeScreen
      {...useRecoveryCodeScreen()}
      allowAnalytic={false}
      title={t('title')}
      method={<MethodBlock method={DeviceTypes.Authenticator} text={t('description')} />}
      inputProps={{ label: t('inputLabel'), maxLength: MAX_LENGTH_RECOVERY_CODE }}
      submitLabel={t('buttonSubmitLabel')}
    />
  );
}

export function useRecoveryCodeScreen() {
  const { service, network, ...field } = useCode({
    requiredKey: 'auth:screens.mfaRecoveryCode.errors.requiredCode',
    invalidKey: 'auth:screens.mfaRecoveryCode.errors.invalidCode',
    validate: (code, { onValidateRecoveryCode }) => onValidateRecoveryCode(code),
  });

  return {
    ...field,
    isLoading: service.isLoading,
    isNetworkErrorModalVisible: network.isNetworkErrorModalVisible,
    signOutFromApp: service.signOutFromApp,
    onRefreshNetwork: () => network.setIsNetworkErrorModalVisible(network.isNetworkError),
  };
}
