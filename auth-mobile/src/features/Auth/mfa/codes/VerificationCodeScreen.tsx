import { useTranslation } from '@tolvar/common-kit/translation';
import type { CodeByMessage } from '../methods/useMFAScreen';
import { CodeScreen } from './CodeScreen';
import { MethodBlock } from './MethodBlock';
import { OtherWay } from './OtherWay';
import { useVerificationCode, type VerificationCodeRoute } from './useVerificationCode';

const SENT: Record<CodeByMessage, { testID: string; text: string }> = {
  PhoneSms: { testID: 'phone-sms-description-container', text: 'descriptionText' },
  PhoneCall: { testID: 'phone-call-description-container', text: 'descriptionVoice' },
  Email: { testID: 'email-description-container', text: 'descriptionEmail' },
};

/** Takes the code that was sent by message, call or e-mail as the screen opened. */
export function VerificationCodeScreen({ route }: { route: VerificationCodeRoute }) {
  const { deviceType, value } = route.params;
  const { t } = useTranslation('auth:screens.mfaVerification');
  const { enableTrustedDevice, isTrustDevice, setIsTrustDevice, ...screen } =
    useVerificationCode(route);
  const { testID, text } = SENT[deviceType];
  const isWaiting = screen.timer > 0;

  return (
    <CodeScreen
      {...screen}
      title={t('title')}
      method={
        <MethodBlock method={deviceType} text={t(text)} destination={value} testID={testID} />
      }
      inputProps={{
        label: t('inputLabel'),
        keyboardType: 'decimal-pad',
        autoComplete: 'sms-otp',
        textContentType: 'oneTimeCode',
      }}
      trust={
        enableTrustedDevice ? { value: isTrustDevice, onValueChange: setIsTrustDevice } : undefined
      }
      submitLabel={t('buttonSubmitLabel')}
    >
      <OtherWay
        title={t('buttonTitle')}
        label={isWaiting ? t('resendValidation') + screen.formattedTimer : t('buttonLabel')}
        onPress={isWaiting ? undefined : screen.onResendCode}
        testID="resend-button"
      />
    </CodeScreen>
  );
}
