import { createContext, useContext } from 'react';
import type { OaaPortfolioQuestionnaireRoute, PortfolioQuestionnaireStateEvent } from '../model';

export type RetakePortfolioQuestionnaire = {
  isRetakeQuestionnaire: boolean;
  /** The managed account whose questionnaire is filled in again. */
  accountUuid?: string;
  furthestReachedRoute?: OaaPortfolioQuestionnaireRoute;
  setFurthestReachedRoute: (route: OaaPortfolioQuestionnaireRoute) => void;
  onPortfolioQuestionnaireStateChanged?: (event: PortfolioQuestionnaireStateEvent) => void;
};

export const RetakePortfolioQuestionnaireContext = createContext<RetakePortfolioQuestionnaire>({
  isRetakeQuestionnaire: false,
  setFurthestReachedRoute: () => {},
});

export const useRetakePortfolioQuestionnaireContext = () =>
  useContext(RetakePortfolioQuestionnaireContext);

export const useIsRetakeQuestionnaire = () =>
  useRetakePortfolioQuestionnaireContext().isRetakeQuestionnaire;
