import { momentET } from '@tolvar/common-kit';
import { DatadogPersonalCustomActions } from '../../model/monitoring';
import type { MaritalStatusRecord } from '../../model/personal';
import type { MaritalStatusHandle } from '../../sections/personal/marital/MaritalStatus';
import { useProfileContext } from '../../services/ProfileContext';
import { fetchPersonalProfile } from '../../store/fetchProfile';
import { ProfileState } from '../../store/ProfileState';
import { isSame } from '../../utils/isSame';
import { useEditedValues } from '../frame/useEditedValues';
import { useSectionSave } from '../frame/useSectionSave';

const toValues = (status?: MaritalStatusRecord | null): MaritalStatusRecord => ({
  maritalStatus: status?.maritalStatus,
  firstName: status?.firstName ?? '',
  middleName: status?.middleName ?? '',
  lastName: status?.lastName ?? '',
  // Without a date the library would take today.
  dateOfBirth: status?.dateOfBirth ? momentET(status.dateOfBirth).toISOString() : '',
});

export function useMaritalStatus() {
  const { customerProfileService } = useProfileContext();
  const { initialValues, setValues, hasChanges } = useEditedValues(
    () => toValues(ProfileState.personalProfile?.profile.maritalStatus),
    (one, other) => isSame(toValues(one), toValues(other)),
  );
  const { save, ...edit } = useSectionSave<MaritalStatusHandle>({
    hasChanges,
    action: DatadogPersonalCustomActions.PersonalMaritalStatusUpdate,
    tag: '[KYC update customer marital status API error]',
    finish: () => fetchPersonalProfile(customerProfileService),
  });
  return {
    initialValues,
    setMaritalStatus: setValues,
    updateMaritalStatus: save,
    ...edit,
  };
}
