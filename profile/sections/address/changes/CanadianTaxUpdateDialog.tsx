import { toJS } from 'mobx';
import { type ComponentProps, useState } from 'react';
import { LOCALES, t } from '../../../locales/keys';
import { ProfileState } from '../../../store/ProfileState';
import { CanadianTaxResidency } from '../../tax/canada/CanadianTaxResidency';
import { TaxUpdateDialog, type TaxUpdateDialogProps } from './TaxUpdateDialog';

type Props = TaxUpdateDialogProps & {
  listeners?: ComponentProps<typeof CanadianTaxResidency>['listeners'];
};

/** Makes a client who moves to Canada a taxpayer there. */
export function CanadianTaxUpdateDialog({ listeners, ...props }: Props) {
  const [initialValues] = useState(() => ({
    ...toJS(ProfileState.taxResidencyProfile?.profile.canada),
    isTaxResident: true,
  }));
  return (
    <TaxUpdateDialog
      {...props}
      title={t(LOCALES.taxResidency.canadianTaxResidency.title)}
      renderSection={(section) => (
        <CanadianTaxResidency {...section} {...{ initialValues, listeners }} />
      )}
      saveButtonTestID="canadian-tax-update-dialog-save-button"
    />
  );
}
