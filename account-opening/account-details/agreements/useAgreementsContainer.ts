import type { HighlightEntry } from '@tolvar/common-kit';
import { useEffect, useMemo, useState } from 'react';
import { OAAAmplitudeEventInput } from '../../analytics';
import { useOaaApplicationContext } from '../../application/context';
import { LOCALES, t } from '../../locales/keys';
import { AgreementTypes, OaaAccountDetailsModalRoute } from '../../model';
import { useModalScreen } from '../../model/navigation';
import { useDetailsStep } from '../state/useDetailsStep';
import type { AgreementsContainerProps } from './AgreementsContainer';
import { type Agreement, areAgreementArraysEqual } from './agreements';
import { getAgreementName } from './getAgreementName';
import { usePrivacyConsent } from './usePrivacyConsent';

const baseLocale = LOCALES.accountDetails.agreements;

export type AgreementLink = Agreement & { highlight: HighlightEntry };

const isPrivacy = ({ type }: Agreement) => type === AgreementTypes.PrivacyAgreement;

export function useAgreementsContainer({
  agreementsList,
  isPrivacyAlreadyAccepted,
}: Omit<AgreementsContainerProps, 'initialValues'>) {
  const { openModal } = useModalScreen();
  const { applicationData } = useOaaApplicationContext();
  const { save, track, goToNextStep } = useDetailsStep();
  const { acceptPrivacyAgreement } = usePrivacyConsent();
  const [isOtherAgreementsAccepted, setIsOtherAgreementsAccepted] = useState(false);
  const [isPrivacyAgreementAccepted, setIsPrivacyAgreementAccepted] = useState(false);
  const [otherAgreementsError, setOtherAgreementsError] = useState(false);
  const [privacyAgreementError, setPrivacyAgreementError] = useState(false);

  const agreements = useMemo(
    () =>
      agreementsList.map((agreement): AgreementLink => {
        return {
          ...agreement,
          highlight: {
            text: isPrivacy(agreement)
              ? t(baseLocale.privacyCheckbox.link)
              : getAgreementName(agreement.type),
            props: {
              style: { textDecorationLine: 'underline' },
              onPress: () =>
                openModal(OaaAccountDetailsModalRoute.Agreements, { agreementUrl: agreement.url }),
            },
          },
        };
      }),
    [agreementsList, openModal],
  );
  const otherAgreements = useMemo(() => agreements.filter((one) => !isPrivacy(one)), [agreements]);

  const saved = applicationData?.accountApplication.agreements;
  useEffect(() => {
    if (areAgreementArraysEqual(saved ?? [], otherAgreements)) setIsOtherAgreementsAccepted(true);
  }, [saved, otherAgreements]);
  useEffect(() => {
    if (isPrivacyAlreadyAccepted) setIsPrivacyAgreementAccepted(true);
  }, [isPrivacyAlreadyAccepted]);

  return {
    baseLocale,
    privacyAgreement: agreements.find(isPrivacy),
    otherAgreements,
    isPrivacyAgreementAccepted,
    isOtherAgreementsAccepted,
    privacyAgreementError,
    otherAgreementsError,
    onPrivacyAgreementChange() {
      setPrivacyAgreementError(false);
      setIsPrivacyAgreementAccepted((isAccepted) => !isAccepted);
    },
    onOtherAgreementsChange() {
      setOtherAgreementsError(false);
      setIsOtherAgreementsAccepted((isAccepted) => !isAccepted);
    },
    async onSubmit() {
      setPrivacyAgreementError(!isPrivacyAgreementAccepted);
      setOtherAgreementsError(!isOtherAgreementsAccepted);
      if (!isPrivacyAgreementAccepted || !isOtherAgreementsAccepted) return;
      await Promise.all([
        save({ agreements: otherAgreements.map(({ type }) => type) }),
        !isPrivacyAlreadyAccepted && acceptPrivacyAgreement(),
      ]);
      goToNextStep();
      track(OAAAmplitudeEventInput.AGREEMENTS_CLICK_TO_ACCEPT_NEXT);
    },
  };
}
