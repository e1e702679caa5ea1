import { useAsyncCallback } from '@tolvar/common-kit/forms';
import { Illustration } from '@tolvar/common-kit/illustrations';
import { useProfileContext } from '@tolvar/profile';
import { OAAAmplitudeEventInput } from '../../analytics';
import { useOaaNavigation } from '../../application/navigation';
import { useOaaGenericErrorHandler } from '../../feedback';
import { LOCALES, t } from '../../locales/keys';
import { OaaKycProfileRoute } from '../../model';
import { useModalScreen } from '../../model/navigation';
import { useEmailAddress, useKycFetch, useNextStep, useTrackAnswer } from '../hooks';
import { VerificationCardScreen } from './VerificationCardScreen';

const { emailVerification: texts, emailVerificationSuccess: verifiedTexts } = LOCALES.userProfile;

export function EmailVerificationScreen() {
  const { email, isEmailVerified, isLoading, ...screen } = useEmailVerificationScreen();
  const card = {
    isLoading,
    contactTitle: t(texts.email),
    contact: email,
    CardIcon: <Illustration name="emailAddress" size={80} />,
  };
  return isEmailVerified ? (
    <VerificationCardScreen
      {...card}
      header={t(verifiedTexts.header)}
      title={t(verifiedTexts.title)}
      handleSubmit={screen.goNext}
    />
  ) : (
    <VerificationCardScreen
      {...card}
      header={t(texts.header)}
      title={t(texts.title)}
      subTitle={t(texts.subTitle)}
      onChangeContactNumber={screen.onChange}
      onVerifyContactNumber={screen.onVerify}
      verifyButtonLabel={t(texts.cta)}
      isVerifying={screen.isSending}
    />
  );
}

export function useEmailVerificationScreen() {
  const { goOn } = useOaaNavigation();
  const goToNextStep = useNextStep();
  const { openModal } = useModalScreen();
  const { customerProfileService } = useProfileContext();
  const { email, isEmailVerified, onChangeProfileEmail } = useEmailAddress();
  const trackAnswer = useTrackAnswer();
  const { isOutdated } = useKycFetch(
    () => customerProfileService.getBasic(),
    ({ profile }) =>
      onChangeProfileEmail({
        email: profile.email ?? '',
        isVerified: profile.isEmailVerified === true,
      }),
  );
  const {
    onCall: sendCode,
    isProcess,
    apiError,
  } = useAsyncCallback(async () => {
    await customerProfileService.validateEmail({ emailAddress: email });
    goOn(OaaKycProfileRoute.EmailVerificationCode);
  });
  useOaaGenericErrorHandler({ showGenericError: apiError, onRetryButtonPress: sendCode });

  return {
    isLoading: isOutdated,
    email,
    isEmailVerified,
    isSending: isProcess,
    onChange: () => openModal(OaaKycProfileRoute.EmailChange),
    onVerify: () => void sendCode(),
    goNext() {
      trackAnswer(OAAAmplitudeEventInput.KYC_EMAIL_VERIFIED);
      goToNextStep();
    },
  };
}
