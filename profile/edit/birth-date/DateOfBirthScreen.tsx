import { SCREENS, t } from '../../locales/keys';
import { DateOfBirthInput } from '../../sections/personal/birth-date/DateOfBirthInput';
import { EditScreen } from '../frame/EditScreen';
import { Introduction } from '../frame/Introduction';
import { useDateOfBirth } from './useDateOfBirth';

const TEXTS = SCREENS.personal.dateOfBirth;
const WHY = SCREENS.whyWeAsk.dateOfBirth;

export function DateOfBirthScreen() {
  const { ref, dateOfBirth, setDateOfBirth, updateDateOfBirth, ...edit } = useDateOfBirth();
  return (
    <EditScreen
      {...edit}
      title={t(TEXTS.headerTitle)}
      headerId="date-of-birth-screen"
      buttonId="save-button"
      onSave={updateDateOfBirth}
    >
      <Introduction
        text={TEXTS.underHeaderText}
        whyWeAskTitle={WHY.title}
        whyWeAsk={[WHY.paragraph, WHY.secondParagraph]}
      />
      <DateOfBirthInput
        ref={ref}
        value={dateOfBirth}
        onChange={setDateOfBirth}
        skipAgeOfMajorityValidation
      />
    </EditScreen>
  );
}
