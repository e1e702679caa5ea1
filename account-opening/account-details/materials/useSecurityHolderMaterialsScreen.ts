import { OAAAmplitudeEventInput } from '../../analytics';
import { useAccountDetailsExtraValue, useAccountDetailsInitialValue } from '../state/context';
import { useDetailsStep } from '../state/useDetailsStep';

export type MaterialsValues = { consent: { securityHolderMaterials?: string | null } };

export function useSecurityHolderMaterialsScreen() {
  const { updatingApplicationIsLoading } = useAccountDetailsExtraValue();
  const { save, track, goToNextStep } = useDetailsStep();
  const initialValues = useAccountDetailsInitialValue(
    ({ consent }): MaterialsValues => ({
      consent: { securityHolderMaterials: consent?.securityHolderMaterials },
    }),
  );
  return {
    initialValues,
    updatingApplicationIsLoading,
    async goNext(values: MaterialsValues) {
      await save(values);
      track(OAAAmplitudeEventInput.SECURITY_HOLDER_MATERIALS);
      goToNextStep();
    },
  };
}
