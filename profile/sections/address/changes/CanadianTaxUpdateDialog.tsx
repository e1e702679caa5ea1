import { translate } from '@tolvar/common-kit/translation';
import { toJS } from 'mobx';
import { type ComponentProps, useRef, useState } from 'react';
import { isSaved } from '../../../forms/results';
import { LOCALES } from '../../../locales/keys';
import { ProfileState } from '../../../store/ProfileState';
import {
  CanadianTaxResidency,
  type CanadianTaxResidencyHandle,
} from '../../tax/canada/CanadianTaxResidency';
import { TaxUpdateDialog, type TaxUpdateDialogProps } from './TaxUpdateDialog';

type Props = TaxUpdateDialogProps & {
  listeners?: ComponentProps<typeof CanadianTaxResidency>['listeners'];
};

/** Makes a client who moves to Canada a taxpayer there. */
export function CanadianTaxUpdateDialog({ onCancelAddressUpdate, listeners, ...props }: Props) {
  const section = useRef<CanadianTaxResidencyHandle>(null);
  const [initialValues] = useState(() => ({
    ...toJS(ProfileState.taxResidencyProfile?.profile.canada),
    isTaxResident: true,
  }));
  return (
    <TaxUpdateDialog
      {...props}
      title={translate(LOCALES.taxResidency.canadianTaxResidency.title)}
      save={async () => isSaved(await section.current?.submit())}
      saveButtonTestID="canadian-tax-update-dialog-save-button"
    >
      <CanadianTaxResidency
        ref={section}
        initialValues={initialValues}
        updatingAddress
        enableAddressUpdateValidation
        onDialogSecondaryButtonPress={onCancelAddressUpdate}
        listeners={listeners}
      />
    </TaxUpdateDialog>
  );
}
