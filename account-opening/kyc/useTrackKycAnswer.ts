import { useConstCallback } from '@tolvar/common-kit';
import {
  EventProperties,
  formatAccountTypeName,
  formatProductTypeName,
  OAAAmplitudeEventInput,
  useAmplitude,
} from '../analytics';
import { useOaaApplicationContext } from '../application/context';

/** Tells analytics which question was answered, and for which account; never the answer. */
export function useTrackKycAnswer() {
  const { onTrack } = useAmplitude();
  const { selectedProductType, selectedApplicationType } = useOaaApplicationContext();
  return useConstCallback((name: keyof typeof OAAAmplitudeEventInput) =>
    onTrack(OAAAmplitudeEventInput[name], {
      [EventProperties.PRODUCT_TYPE]: formatProductTypeName(selectedProductType),
      [EventProperties.ACCOUNT_TYPE]: formatAccountTypeName(selectedApplicationType),
    }),
  );
}
