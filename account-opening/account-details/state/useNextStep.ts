import { useRoute } from '@react-navigation/native';
import { useAmplitude } from '../../analytics';
import { useOaaApplicationContext } from '../../application/context';
import { useOaaNavigation } from '../../application/navigation';
import { amplitudeFeatureFlags } from '../../header';
import { getNextDetailsStep } from '../steps';

/** The way to the question after this one, for when everything is saved. */
export function useNextStep() {
  const { name } = useRoute();
  const { goOn } = useOaaNavigation();
  const { getAmplitudeFlag } = useAmplitude();
  const { selectedProductType: productType, isCASLAccepted } = useOaaApplicationContext();
  const isClickToAccept = getAmplitudeFlag(amplitudeFeatureFlags.clickToAccept);
  return {
    isClickToAccept,
    goToNextStep: () =>
      goOn(getNextDetailsStep(name, { productType, isCASLAccepted, isClickToAccept })),
  };
}
