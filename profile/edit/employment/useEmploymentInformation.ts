import type { EmploymentValues } from '../../model/employment';
import { DatadogEmploymentCustomActions } from '../../model/monitoring';
import type { EmploymentStatusHandle } from '../../sections/employment/status/EmploymentStatus';
import { useProfileContext } from '../../services/ProfileContext';
import { fetchEmploymentProfile } from '../../store/fetchProfile';
import { ProfileState } from '../../store/ProfileState';
import { useEditedValues } from '../frame/useEditedValues';
import { useSectionSave } from '../frame/useSectionSave';

function readEmployment(): EmploymentValues {
  const {
    employmentType,
    incomeSource,
    employerName,
    jobTitle,
    typeOfBusiness,
    workPhoneNumber,
    employerAddress,
  } = ProfileState.employmentProfile?.profile ?? {};
  return {
    employmentType,
    incomeSource: { name: incomeSource?.name, value: incomeSource?.value },
    employerName,
    jobTitle,
    typeOfBusiness,
    workPhoneNumber,
    employerAddress,
  };
}

export function useEmploymentInformation() {
  const { employmentProfileService } = useProfileContext();
  const { initialValues, setValues, hasChanges } = useEditedValues(readEmployment);
  const { save, ...edit } = useSectionSave<EmploymentStatusHandle>({
    hasChanges,
    action: DatadogEmploymentCustomActions.EmploymentStatusUpdate,
    tag: '[KYC fetch employer API error]',
    finish: () => fetchEmploymentProfile(employmentProfileService),
  });
  return { initialValues, setEmployment: setValues, onSubmit: save, ...edit };
}
