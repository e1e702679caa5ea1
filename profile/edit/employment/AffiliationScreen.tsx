import { SCREENS, t } from '../../locales/keys';
import { Affiliation } from '../../sections/employment/affiliation/Affiliation';
import { EditScreen } from '../frame/EditScreen';
import { SPACING, useAffiliation } from './useAffiliation';

const ID = 'employment-affiliation-screen';

export function AffiliationScreen() {
  const { ref, employmentAffiliation, employmentSpouseAffiliation, setValues, onSubmit, ...edit } =
    useAffiliation();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.employment.affiliation.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={onSubmit}
      style={SPACING}
    >
      <Affiliation
        ref={ref}
        initialValues={employmentAffiliation}
        employmentSpouseAffiliation={employmentSpouseAffiliation}
        onChange={setValues}
        whyWeAsk
      />
    </EditScreen>
  );
}
