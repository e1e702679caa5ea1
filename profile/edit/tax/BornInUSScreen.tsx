import { SCREENS, t } from '../../locales/keys';
import { BornInUS } from '../../sections/tax/usa/BornInUS';
import { EditScreen } from '../frame/EditScreen';
import { useBornInUS } from './useBornInUS';

const ID = 'born-in-us-screen';

export function BornInUSScreen() {
  const {
    ref,
    initialValues,
    setValues,
    updateCanadaResidency,
    onDialogPrimaryButtonPress,
    onDialogSecondaryButtonPress,
    ...edit
  } = useBornInUS();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.taxResidency.bornInUS.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={updateCanadaResidency}
      style={{ paddingTop: 14 }}
    >
      <BornInUS
        ref={ref}
        initialValues={initialValues}
        onChange={setValues}
        onDialogPrimaryButtonPress={onDialogPrimaryButtonPress}
        onDialogSecondaryButtonPress={onDialogSecondaryButtonPress}
        enableAddressUpdateValidation
      />
    </EditScreen>
  );
}
