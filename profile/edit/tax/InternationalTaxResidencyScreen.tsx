import { SCREENS, t } from '../../locales/keys';
import { TaxOtherJurisdiction } from '../../sections/tax/international/TaxOtherJurisdiction';
import { EditScreen } from '../frame/EditScreen';
import { useInternationalTaxResidency } from './useInternationalTaxResidency';

const ID = 'international-tax-screen';

export function InternationalTaxResidencyScreen() {
  const { ref, initialOtherTax, setOtherTax, updateData, onDialogSecondaryButtonPress, ...edit } =
    useInternationalTaxResidency();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.taxResidency.international.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={updateData}
      style={{ paddingTop: 18 }}
    >
      <TaxOtherJurisdiction
        ref={ref}
        initialValue={initialOtherTax}
        onChange={setOtherTax}
        onDialogSecondaryButtonPress={onDialogSecondaryButtonPress}
        enableAddressUpdateValidation
        whyWeAsk
      />
    </EditScreen>
  );
}
