import { useNavigation, useRoute } from '@react-navigation/native';
import { Box, TypographyBox } from '@tolvar/common-kit';
import { Link } from '@tolvar/design-system';
import {
  EventProperties,
  formatPortfolioTypeOptions,
  OAAAmplitudeEventInput,
  SimpleAnswer,
  useInvestingOaaAnalytic,
} from '../../analytics';
import { useOaaNavigation } from '../../application/navigation';
import { ChoiceField } from '../../fields';
import { LOCALES, t } from '../../locales/keys';
import { PQModalRoute, RuleToken, SRI_OPTIONS } from '../../model';
import { useModalScreen } from '../../model/navigation';
import { OaaQuestionnaireFormBox } from '../frame/boxes';
import { useKeepAnswers, useTrackAnswer } from '../saving/useQuestionStep';
import {
  usePortfolioQuestionnaireActions,
  usePortfolioQuestionnaireInitialValue,
} from '../state/context';
import { useChoiceOptions } from '../state/useChoiceOptions';
import { getNextQuestion } from '../steps';
import { RestrictionsForm } from './RestrictionsForm';
import { requireChoice } from './rules';

const texts = LOCALES.portfolioQuestionnaire.portfolioTypeQuestionnaire;

const baseId = 'oaa-portfolio-type-questionnaire-screen';
export const PORTFOLIO_TYPE_QUESTIONNAIRE_SCREEN_ID = {
  RADIO_BUTTON: `${baseId}-radio-button`,
  LEARN_MORE: `${baseId}-learn-more`,
  SUB_TITLE: `${baseId}-subtitle`,
  LEARN_MORE_RESTRICTIONS: `${baseId}-learn-more-restrictions`,
} as const;
const ids = PORTFOLIO_TYPE_QUESTIONNAIRE_SCREEN_ID;

const portfolioTypesOptionConfig = {
  [SRI_OPTIONS.NO]: texts.options.standart,
  [SRI_OPTIONS.YES]: texts.options.SRI,
};

type Values = { SRI?: string; INVESTMENT_RESTRICTIONS?: boolean };

const validationSchema = [requireChoice(RuleToken.Sri, SRI_OPTIONS, texts.errors.sri.required)];

const usePortfolioTypesOptions = () => useChoiceOptions(SRI_OPTIONS, portfolioTypesOptionConfig);

export function PortfolioTypeQuestionnaireScreen() {
  const { initialValues, goNext, goBack, onLearnMore } = usePortfolioTypeQuestionnaireScreen();
  return (
    <OaaQuestionnaireFormBox
      initialValues={initialValues}
      validationSchema={validationSchema}
      header={t(texts.header)}
      title={t(texts.title)}
      subTitle={
        <Box mt={16}>
          <Link onPress={onLearnMore} testID={ids.LEARN_MORE}>
            {t(texts.learnMore)}
          </Link>
        </Box>
      }
      bottomSubtitle={<RestrictionsForm testID={ids.LEARN_MORE_RESTRICTIONS} />}
      onGoBack={goBack}
      onSubmit={goNext}
    >
      <ChoiceField
        extended
        titleVariant="Cta1"
        name={RuleToken.Sri}
        options={usePortfolioTypesOptions()}
        renderOption={({ option }) => (
          <TypographyBox variant="BodyS" mt={8} testID={ids.SUB_TITLE}>
            {option.subTitle}
          </TypographyBox>
        )}
        testID={ids.RADIO_BUTTON}
      />
    </OaaQuestionnaireFormBox>
  );
}

export function usePortfolioTypeQuestionnaireScreen() {
  const { goBack } = useNavigation();
  const { name } = useRoute();
  const { openModal } = useModalScreen();
  const { onLogOaaEvent } = useInvestingOaaAnalytic();
  const initialValues = usePortfolioQuestionnaireInitialValue(
    ({ SRI, INVESTMENT_RESTRICTIONS }): Values => ({ SRI, INVESTMENT_RESTRICTIONS }),
  );
  const { goOn } = useOaaNavigation();
  const { onDeleteField } = usePortfolioQuestionnaireActions();
  const keepAnswers = useKeepAnswers();
  const track = useTrackAnswer();

  const goNext = async (values: Values) => {
    const { INVESTMENT_RESTRICTIONS: hasRestrictions } = await keepAnswers(values);
    track({
      name: OAAAmplitudeEventInput.SORV_PORTFOLIO_TYPE,
      properties: {
        [EventProperties.SORV_PORTFOLIO_TYPE]: formatPortfolioTypeOptions(values.SRI),
      },
    });
    // Clients with restrictions describe them on the next screen, which then logs their answer.
    if (!hasRestrictions) {
      await onDeleteField(RuleToken.RestrictionSpecify);
      track({
        name: OAAAmplitudeEventInput.SORV_INVESTMENT_RESTRICTIONS,
        properties: { [EventProperties.SORV_INVESTMENT_RESTRICTIONS]: SimpleAnswer.NO },
      });
    }
    goOn(getNextQuestion(name, { hasRestrictions }));
  };

  const onLearnMore = () => {
    onLogOaaEvent('link_click_inapp', { link_text: 'Learn more about portfolio types' });
    openModal(PQModalRoute.LearnAboutPortfolioTypes);
  };

  return { goBack, initialValues, goNext, onLearnMore };
}
