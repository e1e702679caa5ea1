import {
  EventProperties,
  formatInvestmentTimeOptions,
  OAAAmplitudeEventInput,
} from '../../analytics';
import { LOCALES } from '../../locales/keys';
import { RuleToken, TIME_HORIZON_OPTIONS } from '../../model';
import { ConflictRadioButtonGroupField } from '../conflicts/ConflictRadioButtonGroupField';
import { timeHorizonOptionConfig } from '../conflicts/optionConfigs';
import { useChoiceOptions } from '../state/useChoiceOptions';
import { ConflictQuestion, useConflictQuestion } from './ConflictQuestion';
import { requireChoice } from './rules';

const texts = LOCALES.portfolioQuestionnaire.timeHorizon;

export const TIME_HORIZON_QUESTIONNAIRE_SCREEN_ID = {
  SUB_TITLE: 'oaa-time-horizon-questionnaire-screen-sub-title',
  RADIO_BUTTON: 'oaa-time-horizon-questionnaire-screen-radio-button',
} as const;

const validationSchema = [
  requireChoice(RuleToken.TimeHorizon, TIME_HORIZON_OPTIONS, texts.errors.required),
];

export const useTimeHorizonOptions = () =>
  useChoiceOptions(TIME_HORIZON_OPTIONS, timeHorizonOptionConfig);

export function TimeHorizonQuestionnaireScreen() {
  const question = useTimeHorizonQuestionnaireScreen();
  return (
    <ConflictQuestion
      {...question}
      ruleToken={RuleToken.TimeHorizon}
      texts={texts}
      validationSchema={validationSchema}
      subTitleId={TIME_HORIZON_QUESTIONNAIRE_SCREEN_ID.SUB_TITLE}
    >
      <ConflictRadioButtonGroupField
        name={RuleToken.TimeHorizon}
        options={useTimeHorizonOptions()}
        testID={TIME_HORIZON_QUESTIONNAIRE_SCREEN_ID.RADIO_BUTTON}
      />
    </ConflictQuestion>
  );
}

export const useTimeHorizonQuestionnaireScreen = () =>
  useConflictQuestion({
    ruleToken: RuleToken.TimeHorizon,
    getEvent: (choice) => ({
      name: OAAAmplitudeEventInput.SORV_INVESTMENT_TIME,
      properties: { [EventProperties.SORV_INVESTMENT_TIME]: formatInvestmentTimeOptions(choice) },
    }),
  });
