export {
  useIsRetakeQuestionnaire,
  useRetakePortfolioQuestionnaireContext,
} from './context';
export { RetakePortfolioQuestionnaireContainer } from './RetakePortfolioQuestionnaireContainer';
