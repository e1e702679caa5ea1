import { useRoute } from '@react-navigation/native';
import { useConstCallback } from '@tolvar/common-kit';
import type { FormUpdate } from '@tolvar/common-kit/forms';
import {
  EventProperties,
  formatAccountTypeName,
  formatProductTypeName,
  useAmplitude,
} from '../../analytics';
import { useOaaApplicationContext } from '../../application/context';
import { useOaaNavigation } from '../../application/navigation';
import { amplitudeFeatureFlags } from '../../header';
import { getNextDetailsStep } from '../steps';
import { useAccountDetailsActions, useAccountDetailsExtraValue } from './context';
import type { AccountDetailsForm } from './form';

/** What Next does, in this order: save, report, go on. A failed save ends it. */
export function useDetailsStep() {
  const { name } = useRoute();
  const { goOn } = useOaaNavigation();
  const { getAmplitudeFlag, onTrack } = useAmplitude();
  const { selectedProductType, selectedApplicationType, isCASLAccepted } =
    useOaaApplicationContext();
  const { onUpdateValue, onResetValue } = useAccountDetailsActions();
  const { onUpdateAccountApplication } = useAccountDetailsExtraValue();
  const isClickToAccept = getAmplitudeFlag(amplitudeFeatureFlags.clickToAccept);

  return {
    isClickToAccept,
    /** Keeps the answers, and sends them with all others. */
    save: useConstCallback(async (answers: FormUpdate<AccountDetailsForm>) => {
      const known = await onUpdateAccountApplication(await onUpdateValue(answers));
      if (known) await onResetValue(known);
    }),
    track: (event: string, properties?: Record<string, unknown>) =>
      onTrack(event, {
        [EventProperties.PRODUCT_TYPE]: formatProductTypeName(selectedProductType),
        [EventProperties.ACCOUNT_TYPE]: formatAccountTypeName(selectedApplicationType),
        ...properties,
      }),
    goToNextStep: () =>
      goOn(
        getNextDetailsStep(name, {
          productType: selectedProductType,
          isCASLAccepted,
          isClickToAccept,
        }),
      ),
  };
}
