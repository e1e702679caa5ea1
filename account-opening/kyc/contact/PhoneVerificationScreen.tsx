import { Illustration } from '@tolvar/common-kit/illustrations';
import { useProfileContext } from '@tolvar/profile';
import { OAAAmplitudeEventInput } from '../../analytics';
import { LOCALES, t } from '../../locales/keys';
import { OaaKycProfileModalRoute, OaaKycProfileRoute } from '../../model';
import { useModalScreen } from '../../model/navigation';
import { useKycFetch, useNextStep, usePhoneNumber, useTrackAnswer } from '../hooks';
import { VerificationCardScreen } from './VerificationCardScreen';

const { phoneVerification: texts, phoneVerificationSuccess: verifiedTexts } = LOCALES.userProfile;

export function PhoneVerificationScreen() {
  const { phoneNumber, isPhoneVerified, isLoading, ...screen } = usePhoneVerificationScreen();
  const card = {
    isLoading,
    contactTitle: t(texts.phoneNumber),
    contact: phoneNumber,
    CardIcon: <Illustration name="phoneNumber" size={80} />,
  };
  return isPhoneVerified ? (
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
    />
  );
}

export function usePhoneVerificationScreen() {
  const goToNextStep = useNextStep();
  const { openModal } = useModalScreen();
  const { customerProfileService } = useProfileContext();
  const { phoneNumber, isPhoneVerified, skipInternationalReason, onChangeProfilePhone } =
    usePhoneNumber();
  const trackAnswer = useTrackAnswer();
  const { isOutdated } = useKycFetch(
    () => customerProfileService.getBasic(),
    ({ profile }) => onChangeProfilePhone(profile.phone),
  );

  return {
    isLoading: isOutdated,
    phoneNumber,
    isPhoneVerified,
    onChange: () => openModal(OaaKycProfileRoute.PhoneNumberChange),
    onVerify: () => openModal(OaaKycProfileModalRoute.PhoneVerificationMethod),
    goNext() {
      trackAnswer(OAAAmplitudeEventInput.KYC_PHONE_VERIFIED);
      goToNextStep({ needsPhoneReason: !skipInternationalReason });
    },
  };
}
