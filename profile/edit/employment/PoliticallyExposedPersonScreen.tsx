import { SCREENS, t } from '../../locales/keys';
import { PoliticallyExposedPerson } from '../../sections/employment/politically-exposed/PoliticallyExposedPerson';
import { EditScreen } from '../frame/EditScreen';
import { usePoliticallyExposedPerson } from './usePoliticallyExposedPerson';

const ID = 'employment-politically-exposed-person-screen';

export function PoliticallyExposedPersonScreen() {
  const { ref, initialValues, setPepState, onSubmit, ...edit } = usePoliticallyExposedPerson();
  return (
    <EditScreen
      {...edit}
      title={t(SCREENS.employment.politicallyExposed.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={onSubmit}
      style={{ paddingTop: 8 }}
    >
      <PoliticallyExposedPerson
        ref={ref}
        initialValues={initialValues}
        onChange={setPepState}
        whyWeAsk
        learnMore
      />
    </EditScreen>
  );
}
