import { translate } from '@tolvar/common-kit/translation';
import { toJS } from 'mobx';
import { type ComponentProps, useRef, useState } from 'react';
import { isSaved } from '../../../forms/results';
import { LOCALES } from '../../../locales/keys';
import { ProfileState } from '../../../store/ProfileState';
import { PersonUS, type PersonUSHandle } from '../../tax/usa/PersonUS';
import { TaxUpdateDialog, type TaxUpdateDialogProps } from './TaxUpdateDialog';

type Props = TaxUpdateDialogProps & { listeners?: ComponentProps<typeof PersonUS>['listeners'] };

/** Makes a client who moves to the United States a taxpayer there. */
export function PersonUSUpdateDialog({ onCancelAddressUpdate, listeners, ...props }: Props) {
  const section = useRef<PersonUSHandle>(null);
  const [initialValues] = useState(() => ({
    ...toJS(ProfileState.taxResidencyProfile?.profile.usa),
    isPersonUS: true,
  }));
  return (
    <TaxUpdateDialog
      {...props}
      title={translate(LOCALES.taxResidency.personUS.headerUpdateTitle)}
      save={async () => isSaved(await section.current?.submit())}
      saveButtonTestID="person-us-update-dialog-save-button"
    >
      <PersonUS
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
