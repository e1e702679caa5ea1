import { SCREENS, t } from '../../locales/keys';
import { CanadianTaxResidency } from '../../sections/tax/canada/CanadianTaxResidency';
import { EditScreen } from '../frame/EditScreen';
import { useCanadianTaxResidency } from './useCanadianTaxResidency';

const ID = 'canadian-tax-residency-screen';

export function CanadianTaxResidencyScreen() {
  const { ref, initialValues, onChange, updateData, onDialogSecondaryButtonPress, ...edit } =
    useCanadianTaxResidency();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.taxResidency.canadianTaxResidency.title)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={updateData}
    >
      <CanadianTaxResidency
        ref={ref}
        initialValues={initialValues}
        onChange={onChange}
        onDialogSecondaryButtonPress={onDialogSecondaryButtonPress}
        enableAddressUpdateValidation
      />
    </EditScreen>
  );
}
