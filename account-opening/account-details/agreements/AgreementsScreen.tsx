import { OaaLoading } from '../../feedback';
import { LOCALES, t } from '../../locales/keys';
import { AgreementsContainer } from './AgreementsContainer';
import { LegacyAgreementsContainer } from './LegacyAgreementsContainer';
import { useAgreementsScreen } from './useAgreementsScreen';

/** What the client has to accept before the account can be opened. */
export function AgreementsScreen() {
  const { isLoading, isClickToAcceptEnabled, isPrivacyAccepted, ...agreements } =
    useAgreementsScreen();
  if (isLoading) return <OaaLoading title={t(LOCALES.loading.prepareAgreements)} />;
  if (!isClickToAcceptEnabled) return <LegacyAgreementsContainer {...agreements} />;
  return (
    <AgreementsContainer
      initialValues={agreements.initialValues}
      agreementsList={agreements.agreementsList}
      isPrivacyAlreadyAccepted={isPrivacyAccepted}
    />
  );
}
