import { Box, TouchableBox, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { useTranslation } from '@tolvar/common-kit/translation';
import type { CodeByMessage } from '../methods/useMFAScreen';
import { CodeScreen } from './CodeScreen';
import { MethodBlock } from './MethodBlock';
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
      <Resend {...screen} />
    </CodeScreen>
  );
}

type ResendProps = Pick<
  ReturnType<typeof useVerificationCode>,
  'timer' | 'formattedTimer' | 'onResendCode'
>;

function Resend({ timer, formattedTimer, onResendCode }: ResendProps) {
  const { colors } = useAppTheme();
  const { t } = useTranslation('auth:screens.mfaVerification');
  return (
    <Box my={16} alignItems="flex-start">
      <TypographyBox variant="BodyM">{t('buttonTitle')}</TypographyBox>
      {timer > 0 ? (
        <TypographyBox variant="Cta1" testID="resend-code">
          {t('resendValidation') + formattedTimer}
        </TypographyBox>
      ) : (
        <TouchableBox
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={onResendCode}
          testID="resend-button"
        >
          <TypographyBox variant="Cta1" color={colors.green.lvl5} testID="resend-code">
            {t('buttonLabel')}
          </TypographyBox>
        </TouchableBox>
      )}
    </Box>
  );
}
