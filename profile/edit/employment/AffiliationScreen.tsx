import { SCREENS, t } from '../../locales/keys';
import { Affiliation } from '../../sections/employment/affiliation/Affiliation';
import { EditScreen } from '../frame/EditScreen';
import { SPACING, useAffiliation } from './useAffiliation';

const ID = 'employment-affiliation-screen';

export function AffiliationScreen() {
  const { ref, initialValues, setValues, onSubmit, ...edit } = useAffiliation();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.employment.affiliation.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={onSubmit}
      style={SPACING}
    >
      <Affiliation ref={ref} initialValues={initialValues} onChange={setValues} whyWeAsk />
    </EditScreen>
  );
}
