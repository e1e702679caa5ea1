import { translate } from '@tolvar/common-kit/translation';
import { type ComponentProps, useMemo, useRef } from 'react';
import { LOCALES } from '../../../locales/keys';
import type { ProfileAddress } from '../../../model/personal';
import {
  TaxOtherJurisdiction,
  type TaxOtherJurisdictionHandle,
} from '../../tax/international/TaxOtherJurisdiction';
import { TaxUpdateDialog, type TaxUpdateDialogProps } from './TaxUpdateDialog';

type Props = TaxUpdateDialogProps & {
  /** Only its country counts. */
  updatedAddress: ProfileAddress;
  listeners?: ComponentProps<typeof TaxOtherJurisdiction>['listeners'];
};

/** Makes a client who moves to another country a taxpayer there. */
export function InternationalTaxUpdateDialog({
  updatedAddress,
  onCancelAddressUpdate,
  listeners,
  ...props
}: Props) {
  const section = useRef<TaxOtherJurisdictionHandle>(null);
  const countryCode = updatedAddress.countryCode ?? '';
  const initialValue = useMemo(() => [{ countryCode }], [countryCode]);

  async function save() {
    if (!section.current) return false;
    const { apiError, validationField = [] } = await section.current.submit();
    return !apiError && !validationField.some(({ hasError }) => hasError);
  }

  return (
    <TaxUpdateDialog
      {...props}
      title={translate(LOCALES.taxResidency.international.headerTitle)}
      save={save}
      saveButtonTestID="international-tax-update-dialog-dialog-save-button"
    >
      <TaxOtherJurisdiction
        ref={section}
        initialValue={initialValue}
        countryCodeOfNewAddress={countryCode}
        whyWeAsk
        updatingAddress
        enableAddressUpdateValidation
        onDialogSecondaryButtonPress={onCancelAddressUpdate}
        listeners={listeners}
      />
    </TaxUpdateDialog>
  );
}
