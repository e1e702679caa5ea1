import { DatadogPersonalCustomActions } from '../../model/monitoring';
import type { CustomerName } from '../../model/personal';
import type { NameHandle } from '../../sections/personal/name/NameInput';
import { useProfileContext } from '../../services/ProfileContext';
import { fetchPersonalProfile } from '../../store/fetchProfile';
import { ProfileState } from '../../store/ProfileState';
import { useEditedValues } from '../frame/useEditedValues';
import { useSectionSave } from '../frame/useSectionSave';

function readName(): CustomerName {
  const name = ProfileState.personalProfile?.profile.customerName;
  return {
    firstName: name?.firstName ?? '',
    middleName: name?.middleName ?? '',
    lastName: name?.lastName ?? '',
  };
}

export function useName() {
  const { customerProfileService } = useProfileContext();
  const { initialValues, values, setValues, hasChanges } = useEditedValues(readName);
  const { save, ...edit } = useSectionSave<NameHandle>({
    hasChanges,
    action: DatadogPersonalCustomActions.PersonalNameUpdate,
    tag: '[KYC update customer name API error]',
    finish: () =>
      hasChanges
        ? ProfileState.setPendingCustomerName(values)
        : fetchPersonalProfile(customerProfileService),
  });
  return {
    initialValues,
    setCustomerName: setValues,
    updateName: save,
    ...edit,
  };
}
