import { isOn } from '@tolvar/platform/build-settings';
import {
  type MessageToken,
  type OaaQuestionnaireQuestionType,
  type OaaQuestionnaireStatus,
  type PortfolioRiskLevel,
  type PortfolioStatus,
  type QuestionnaireCompletion,
  type RuleToken,
  SECOND,
} from '../model';
import { oaaApiClient } from './clients';
import { REST_ENDPOINTS } from './endpoints';

type ValueOf<Table> = Table[keyof Table];
type RiskLevel = ValueOf<typeof PortfolioRiskLevel>;
type Questionnaire = { questionnaireUuid: string };

export type OaaQuestion = {
  questionUuid: string;
  ruleToken: ValueOf<typeof RuleToken>;
  type: ValueOf<typeof OaaQuestionnaireQuestionType>;
  questionChoices?: { questionChoiceUuid: string; choiceToken: string }[];
  /** The choice that was saved. */
  userAnswerValue?: string | null;
  /** The text, number or amount that was saved. */
  userAnswer?: string | null;
};

export type OaaAnswer =
  | { questionUuid: string; questionChoiceUuid: string }
  | { questionUuid: string; answerText: string };

/** Choosing the one choice goes against each of the others. */
export type OaaConflictRule = {
  questionChoiceUuid: string;
  conflicts: { questionChoiceUuid: string; messageToken: ValueOf<typeof MessageToken> }[];
};

export type OaaPortfolioPerformance = {
  portfolioPerformance: unknown;
  assetsAllocation: { id: string; value: number }[];
  /** Fixed income, then equity. */
  assetsClassAllocation: { value: number }[];
  /** Over one, three and five years. */
  cumulativeReturns: { performance: number }[];
  totalReturns: { performance: number }[];
  annualReturns: { period: string; performance: number }[];
  returnsDate: string;
};

export type OaaPortfolio = {
  status: ValueOf<typeof PortfolioStatus>;
  agreementAcknowledgeDate?: string | null;
  isImaAvailable: boolean;
  portfolioApplicationUuid?: string | null;
  portfolioReviewChanges?: {
    isImaAvailable: boolean;
    portfolioApplicationUuid?: string | null;
    agreementAcknowledgeDate?: string | null;
  } | null;
};

const QUESTIONNAIRES = `${REST_ENDPOINTS.PORTFOLIOS_V1}/questionnaires`;
const toQuestionnaire = ({ questionnaireUuid }: Questionnaire) =>
  `${QUESTIONNAIRES}/${encodeURIComponent(questionnaireUuid)}`;
const toAgreement = (portfolioApplicationUuid: string) =>
  `${REST_ENDPOINTS.PORTFOLIOS_V1}/applications/${encodeURIComponent(portfolioApplicationUuid)}/ima-sign`;

const slow = { timeout: 40 * SECOND };

/** The portfolio service needs a moment to take in the answers that were just saved. */
export const PORTFOLIO_PREVIEW_REQUEST_TIMEOUT = isOn('MOCK_SERVER') ? undefined : SECOND;

export const slowBackendWorkaroundForPortfolioServices = (ms?: unknown) =>
  new Promise<void>((resolve) => {
    if (typeof ms === 'number') setTimeout(resolve, ms);
    else resolve();
  });

export async function postOaaPortfolioQuestionnaire({ accountUuid }: { accountUuid: string }) {
  const { data } = await oaaApiClient.instance.post<Questionnaire>(QUESTIONNAIRES, { accountUuid });
  return data;
}

export async function getOaaPortfolioQuestionnaire(questionnaire: Questionnaire) {
  const { data } = await oaaApiClient.instance.get<{ questions: OaaQuestion[] }>(
    toQuestionnaire(questionnaire),
  );
  return data;
}

export async function getOaaPortfolioQuestionnaireStatus({ questionnaireUuid }: Questionnaire) {
  const { data } = await oaaApiClient.instance.get<{ statusId: OaaQuestionnaireStatus }>(
    `${REST_ENDPOINTS.PORTFOLIOS_V2}/questionnaires/${encodeURIComponent(questionnaireUuid)}`,
  );
  return data;
}

export async function putOaaPortfolioQuestionnaire({
  answers,
  ...questionnaire
}: Questionnaire & { answers: OaaAnswer[] }) {
  const { data } = await oaaApiClient.instance.put<unknown>(toQuestionnaire(questionnaire), {
    answers,
  });
  return data;
}

export async function getOaaQuestionnaireSurveysConflictRules() {
  const { data } = await oaaApiClient.instance.get<OaaConflictRule[]>(
    `${QUESTIONNAIRES}/surveys/conflict-rules`,
  );
  return data;
}

export async function getOaaQuestionnairePreview(questionnaire: Questionnaire) {
  await slowBackendWorkaroundForPortfolioServices(PORTFOLIO_PREVIEW_REQUEST_TIMEOUT);
  const { data } = await oaaApiClient.instance.get<{
    currentRiskLevel: RiskLevel;
    previousRiskLevel?: RiskLevel | null;
  }>(`${toQuestionnaire(questionnaire)}/preview`);
  return data;
}

export async function getOaaPortfolioPerformanceByRiskLevel({
  riskLevel,
}: {
  riskLevel: RiskLevel;
}) {
  const { data } = await oaaApiClient.instance.get<{
    riskLevel: RiskLevel;
    sorvestPortfolioSORV: OaaPortfolioPerformance;
    sorvestPortfolioSRI: OaaPortfolioPerformance;
  }>(`${REST_ENDPOINTS.PORTFOLIOS_V1}/performance/${encodeURIComponent(riskLevel)}`);
  return data;
}

export async function updatePortfolioQuestionnaireToAccepted(questionnaire: Questionnaire) {
  await oaaApiClient.instance.patch(`${toQuestionnaire(questionnaire)}/accept`);
}

export async function postOaaQuestionnaireComplete(questionnaire: Questionnaire) {
  const { data } = await oaaApiClient.instance.post<QuestionnaireCompletion>(
    `${toQuestionnaire(questionnaire)}/complete`,
  );
  return data;
}

export async function deleteOaaQuestionnaire(questionnaire: Questionnaire) {
  const { data } = await oaaApiClient.instance.delete<unknown>(toQuestionnaire(questionnaire));
  return data;
}

export async function getPortfolioRiskLevel({ accountUuid }: { accountUuid: string }) {
  const { data } = await oaaApiClient.instance.get<OaaPortfolio[]>(REST_ENDPOINTS.PORTFOLIOS_V2, {
    params: { accountUuid },
  });
  return data;
}

/** Where the client signs the agreement of a managed portfolio. */
export async function getImaSignUrl({
  portfolioApplicationUuid,
  callbackUrl,
}: {
  portfolioApplicationUuid: string;
  callbackUrl: string;
}) {
  const { data } = await oaaApiClient.instance.post<{ esignUrl: string }>(
    toAgreement(portfolioApplicationUuid),
    { callbackUrl },
    slow,
  );
  return data;
}

export async function putImaSignStatus({
  portfolioApplicationUuid,
  session,
  eventStatus,
  envelopeId,
}: {
  portfolioApplicationUuid: string;
  session: string;
  eventStatus: string;
  envelopeId: string;
}) {
  const { data } = await oaaApiClient.instance.put<{ processSuccessful: boolean }>(
    toAgreement(portfolioApplicationUuid),
    { session, eventStatus, envelopeId },
    slow,
  );
  return data;
}
