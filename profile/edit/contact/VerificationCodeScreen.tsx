import { useScreenNavigation } from '@tolvar/common-kit';
import { SCREENS, t } from '../../locales/keys';
import { DatadogPersonalCustomActions } from '../../model/monitoring';
import { useParams } from '../../model/navigation';
import { ProfileRoute } from '../../model/routes';
import { useProfileContext } from '../../services/ProfileContext';
import { ProfileState } from '../../store/ProfileState';
import { useCodeVerification } from './useCodeVerification';
import { VerificationCode } from './VerificationCode';

const TEXTS = SCREENS.personal.email;

/** Confirms an e-mail address. */
export function VerificationCodeScreen() {
  const { email: emailAddress, isCodeMissing } = useParams(ProfileRoute.EmailVerificationCode);
  const { customerProfileService } = useProfileContext();
  const { goBack } = useScreenNavigation();
  const verification = useCodeVerification({
    verify: (code) => customerProfileService.verifyEmail({ emailAddress, code }),
    isOnFile() {
      const { email, isEmailVerified } = ProfileState.personalProfile?.profile ?? {};
      return email === emailAddress && !!isEmailVerified;
    },
    resend: () => customerProfileService.validateEmail({ emailAddress }),
    editRoute: ProfileRoute.EmailAddress,
    isCodeMissing,
    action: DatadogPersonalCustomActions.PersonalEmailVerification,
    verifyTag: '[KYC verify email code API error]',
    resendTag: '[KYC resend code email API error]',
  });
  return (
    <VerificationCode
      verification={verification}
      onBack={goBack}
      verificationCodeMessage={t(TEXTS.verificationCodeMessage)}
      alteredValue={emailAddress}
      codeRequired={t(TEXTS.verificationCodeErrorRequired)}
    />
  );
}
