import {
  EventProperties,
  formatInvestmentObjectiveOptions,
  OAAAmplitudeEventInput,
} from '../../analytics';
import { LOCALES } from '../../locales/keys';
import { OBJECTIVES_OPTIONS, RuleToken } from '../../model';
import { ConflictRadioButtonGroupField } from '../conflicts/ConflictRadioButtonGroupField';
import { objectivesOptionConfig } from '../conflicts/optionConfigs';
import { useChoiceOptions } from '../state/useChoiceOptions';
import { ConflictQuestion, useConflictQuestion } from './ConflictQuestion';
import { requireChoice } from './rules';

const texts = LOCALES.portfolioQuestionnaire.objectives;

export const OBJECTIVES_QUESTIONNAIRE_SCREEN_ID = {
  RADIO_BUTTON: 'oaa-objectives-questionnaire-screen-radio-button',
} as const;

const validationSchema = [
  requireChoice(RuleToken.Objectives, OBJECTIVES_OPTIONS, texts.errors.required),
];

export const useObjectivesOptions = () =>
  useChoiceOptions(OBJECTIVES_OPTIONS, objectivesOptionConfig);

export function ObjectivesQuestionnaireScreen() {
  const question = useObjectivesQuestionnaireScreen();
  return (
    <ConflictQuestion
      {...question}
      ruleToken={RuleToken.Objectives}
      texts={texts}
      validationSchema={validationSchema}
    >
      <ConflictRadioButtonGroupField
        name={RuleToken.Objectives}
        options={useObjectivesOptions()}
        testID={OBJECTIVES_QUESTIONNAIRE_SCREEN_ID.RADIO_BUTTON}
      />
    </ConflictQuestion>
  );
}

export const useObjectivesQuestionnaireScreen = () =>
  useConflictQuestion({
    ruleToken: RuleToken.Objectives,
    getEvent: (choice) => ({
      name: OAAAmplitudeEventInput.SORV_INVESTMENT_OBJECTIVE,
      properties: {
        [EventProperties.SORV_INVESTMENT_OBJECTIVE]: formatInvestmentObjectiveOptions(choice),
      },
    }),
  });
