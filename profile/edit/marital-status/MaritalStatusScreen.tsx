import { SCREENS, t } from '../../locales/keys';
import { MaritalStatus } from '../../sections/personal/marital/MaritalStatus';
import { EditScreen } from '../frame/EditScreen';
import { useMaritalStatus } from './useMaritalStatus';

export function MaritalStatusScreen() {
  const { ref, initialValues, setMaritalStatus, updateMaritalStatus, ...edit } = useMaritalStatus();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.personal.marital.headerTitle)}
      headerId="marital-status-screen"
      buttonId="save-button"
      onSave={updateMaritalStatus}
    >
      <MaritalStatus
        ref={ref}
        initialValue={initialValues}
        onChange={setMaritalStatus}
        showSpouseMiddleName
      />
    </EditScreen>
  );
}
