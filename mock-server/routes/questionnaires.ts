import { ok, Refusal, refuse } from '../server/reply.ts';
import { type ClientRequest, oneOf, readBody } from '../server/request.ts';
import { clientRoutes } from '../server/router.ts';
import { CONFLICT_RULES, QUESTIONS } from '../world/questions.ts';
import { readAnswers } from '../world/questionTexts.ts';
import { describePortfolio, RISK_LEVELS } from '../world/riskLevels.ts';

const BASE = '/v1/portfolios/questionnaires';

function findQuestionnaire({ user, params }: ClientRequest) {
  const questionnaire = user.applications.questionnaires.find(params.uuid ?? '');
  if (!questionnaire) throw new Refusal(404, 'There is no such questionnaire.');
  return questionnaire;
}

const DIGITS = { Numeric: /^\d{0,3}$/, Money: /^\d{0,10}$/, Text: /^[^<>]{0,128}$/ };

function readAnswer(answer: Record<string, unknown>) {
  const question =
    QUESTIONS.find(({ questionUuid }) => questionUuid === answer.questionUuid) ??
    refuse('There is no such question.');
  const { ruleToken, type, questionChoices } = question;
  if (type === 'SingleChoice') {
    const choice = String(answer.questionChoiceUuid);
    const isOffered = questionChoices?.some((one) => one.questionChoiceUuid === choice);
    return isOffered ? { ruleToken, answer: choice } : refuse(`${ruleToken} has no such choice.`);
  }
  const text = answer.answerText;
  if (typeof text !== 'string' || !DIGITS[type].test(text)) refuse(`${ruleToken} can't be that.`);
  return { ruleToken, answer: String(text) };
}

/** What clients with a managed portfolio are asked, and the portfolio that suits them. */
export const questionnaireRoutes = clientRoutes('/api', {
  [`POST ${BASE}`]: (request) => {
    const { user, world } = request;
    const { accountUuid } = readBody(request, { accountUuid: 'text' });
    const { questionnaires } = user.applications;
    if (world.hasWebQuestionnaire) {
      const reason = user.findAccount(accountUuid) ? 'RetakeConflict' : 'CreateConflict';
      throw new Refusal(409, 'There is one that was begun on the web.', { Error: reason });
    }
    const account = user.findAccount(accountUuid);
    if (account) return ok({ questionnaireUuid: questionnaires.openForAccount(account).uuid });
    if (!user.applications.find(accountUuid)) throw new Refusal(404, 'There is no such account.');
    return ok({ questionnaireUuid: questionnaires.addForApplication(accountUuid).uuid });
  },
  [`GET ${BASE}/surveys/conflict-rules`]: () => ok(CONFLICT_RULES),
  [`GET ${BASE}/{uuid}`]: (request) => ok({ questions: findQuestionnaire(request).describe() }),
  [`PUT ${BASE}/{uuid}`]: (request) => {
    const { answers } = findQuestionnaire(request);
    const given = readBody(request, { answers: 'records' }).answers.map(readAnswer);
    for (const { ruleToken, answer } of given) {
      if (answer) answers.set(ruleToken, answer);
      else answers.delete(ruleToken);
    }
    return ok({});
  },
  [`DELETE ${BASE}/{uuid}`]: ({ user, params }) => {
    user.applications.questionnaires.remove(params.uuid ?? '');
    return ok({});
  },
  [`GET ${BASE}/{uuid}/preview`]: (request) => {
    const questionnaire = findQuestionnaire(request);
    const account = request.user.findAccount(questionnaire.owner);
    return ok({
      currentRiskLevel: questionnaire.level ?? refuse('Some answers are missing.'),
      previousRiskLevel: account?.portfolio?.riskLevel,
    });
  },
  [`PATCH ${BASE}/{uuid}/accept`]: (request) => {
    const questionnaire = findQuestionnaire(request);
    if (!questionnaire.level) refuse('Some answers are missing.');
    questionnaire.accept();
    return ok();
  },
  [`POST ${BASE}/{uuid}/complete`]: (request) => {
    const questionnaire = findQuestionnaire(request);
    if (!questionnaire.level) refuse('Some answers are missing.');
    const { user } = request;
    const account = user.findAccount(questionnaire.owner);
    return ok(user.applications.questionnaires.complete(questionnaire, account));
  },
  'GET /v2/portfolios/questionnaires/{uuid}': (request) => {
    const { uuid, status, level, answers } = findQuestionnaire(request);
    return ok({
      questionnaireUuid: uuid,
      statusId: status,
      riskLevel: level,
      questions: readAnswers(answers),
    });
  },
  'GET /v1/portfolios/performance/{level}': ({ params }) => {
    const riskLevel = oneOf(params.level ?? '', RISK_LEVELS, 'level');
    return ok({
      riskLevel,
      sorvestPortfolioSORV: describePortfolio(riskLevel, false),
      sorvestPortfolioSRI: describePortfolio(riskLevel, true),
    });
  },
});
