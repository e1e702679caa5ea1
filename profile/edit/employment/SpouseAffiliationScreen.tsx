import { SCREENS, t } from '../../locales/keys';
import { SpouseAffiliation } from '../../sections/employment/affiliation/SpouseAffiliation';
import { EditScreen } from '../frame/EditScreen';
import { SPACING, useSpouseAffiliation } from './useAffiliation';

const ID = 'employment-spouse-affiliation-screen';
const TEXTS = SCREENS.employment.spouseAffiliation;
const WHY = SCREENS.whyWeAsk.spouseAffiliation;

export function SpouseAffiliationScreen() {
  const { ref, initialValues, setValues, onSubmit, ...edit } = useSpouseAffiliation();
  return (
    <EditScreen
      {...edit}
      title={t(TEXTS.headerTitle)}
      headerId={ID}
      buttonId={`${ID}-save-button`}
      onSave={onSubmit}
      style={SPACING}
    >
      <SpouseAffiliation
        ref={ref}
        initialValues={initialValues}
        onChange={setValues}
        description={t(TEXTS.description)}
        tellUsMoreDescriptions={t(TEXTS.tellUsMore.description)}
        whyWeAsk
        whyWeAskTitle={t(WHY.title)}
        whyWeAskDetails={[
          { content: 'text', value: t(WHY.paragraph) },
          { content: 'text', value: t(WHY.secondParagraph) },
        ]}
      />
    </EditScreen>
  );
}
