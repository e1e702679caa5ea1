import { SCREENS, t } from '../../locales/keys';
import { PersonUS } from '../../sections/tax/usa/PersonUS';
import { EditScreen } from '../frame/EditScreen';
import { usePersonUS } from './usePersonUS';

const ID = 'person-us-screen';

export function PersonUSScreen() {
  const { ref, values, unsaved, setValues, updateData, onDialogSecondaryButtonPress, ...edit } =
    usePersonUS();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.taxResidency.personUS.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={updateData}
      style={{ paddingTop: 14 }}
    >
      <PersonUS
        ref={ref}
        initialValues={values}
        unsaved={unsaved}
        onChange={setValues}
        onDialogSecondaryButtonPress={onDialogSecondaryButtonPress}
        enableAddressUpdateValidation
        enableCitizenshipValidation
      />
    </EditScreen>
  );
}
