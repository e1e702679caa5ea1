import { SCREENS, t } from '../../locales/keys';
import { EmploymentStatus } from '../../sections/employment/status/EmploymentStatus';
import { EditScreen } from '../frame/EditScreen';
import { useEmploymentInformation } from './useEmploymentInformation';

const ID = 'employment-information-screen';

export function EmploymentStatusScreen() {
  const { ref, initialValues, setEmployment, onSubmit, ...edit } = useEmploymentInformation();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.employment.status.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={onSubmit}
      style={{ paddingTop: 18 }}
    >
      <EmploymentStatus ref={ref} initialValues={initialValues} onChange={setEmployment} />
    </EditScreen>
  );
}
