export { formatTimeDiff } from './formatTimeDiff';
export {
  getFormattedPhoneNumberWithCountryCode,
  getPhoneNumberWithCountryCode,
} from './phoneNumbers';
export { toDay, useAsyncKycState } from './useAsyncKycState';
export { useEmailAddress } from './useEmailAddress';
export { useKycFetch } from './useKycFetch';
export { useNextStep } from './useNextStep';
export { useOnceRead } from './useOnceRead';
export { usePhoneNumber } from './usePhoneNumber';
export { useTrackAnswer } from './useTrackAnswer';
export { useVerificationTimeout } from './useVerificationTimeout';
