import { ConsentState } from '../services/consents';
import { AgreementRoute } from './agreementRoute';
import { useConsentAnswer } from './useConsentAnswer';

export function usePrivacyAgreement() {
  const { isAnswering, answer } = useConsentAnswer({
    purpose: 'privacy',
    errorTag: '[Privacy Agreement Post API error]',
    getNextRoute: () =>
      ConsentState.consents.shouldNavigateToCASL() ? AgreementRoute.CASLAgreement : undefined,
  });
  return { isAnswering, onUpdatePrivacyAgreementConsent: answer };
}
