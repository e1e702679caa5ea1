import {
  EventProperties,
  formatVolatilityReactionOptions,
  OAAAmplitudeEventInput,
} from '../../analytics';
import { LOCALES } from '../../locales/keys';
import { RuleToken, VOLATILITY_OPTIONS } from '../../model';
import { ConflictRadioButtonGroupField } from '../conflicts/ConflictRadioButtonGroupField';
import { volatilityReactionOptionConfig } from '../conflicts/optionConfigs';
import { useChoiceOptions } from '../state/useChoiceOptions';
import { ConflictQuestion, useConflictQuestion } from './ConflictQuestion';
import { requireChoice } from './rules';

const texts = LOCALES.portfolioQuestionnaire.volatilityReaction;

export const VOLATILITY_REACTION_QUESTIONNAIRE_SCREEN_ID = {
  RADIO_BUTTON: 'oaa-volatility-reaction-questionnaire-screen-radio-button',
} as const;

const validationSchema = [
  requireChoice(RuleToken.Volatility, VOLATILITY_OPTIONS, texts.errors.required),
];

export const useVolatilityReactionOptions = () =>
  useChoiceOptions(VOLATILITY_OPTIONS, volatilityReactionOptionConfig);

export function VolatilityReactionQuestionnaireScreen() {
  const question = useVolatilityReactionQuestionnaireScreen();
  return (
    <ConflictQuestion
      {...question}
      ruleToken={RuleToken.Volatility}
      texts={texts}
      validationSchema={validationSchema}
    >
      <ConflictRadioButtonGroupField
        name={RuleToken.Volatility}
        options={useVolatilityReactionOptions()}
        testID={VOLATILITY_REACTION_QUESTIONNAIRE_SCREEN_ID.RADIO_BUTTON}
      />
    </ConflictQuestion>
  );
}

export const useVolatilityReactionQuestionnaireScreen = () =>
  useConflictQuestion({
    ruleToken: RuleToken.Volatility,
    getEvent: (choice) => ({
      name: OAAAmplitudeEventInput.SORV_VOLATILITY_REACTION,
      properties: {
        [EventProperties.SORV_VOLATILITY_REACTION]: formatVolatilityReactionOptions(choice),
      },
    }),
  });
