import { useConsentAnswer } from './useConsentAnswer';

export function useCASL() {
  const { isAnswering, answer } = useConsentAnswer({
    purpose: 'casl',
    errorTag: '[CASL Post API error]',
  });
  return { isAnswering, onUpdateCASLConsent: answer };
}
