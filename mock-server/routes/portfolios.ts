import { ok, Refusal, refuse } from '../server/reply.ts';
import { clientRoutes } from '../server/router.ts';

const MOST_ACCOUNTS = 25;

/** Managed portfolios, and what becomes of the client's answers about them. */
export const portfolioRoutes = clientRoutes('/api', {
  'GET /v2/portfolios': ({ user, query }) => {
    const uuids = query.getAll('accountUuid');
    if (!uuids.length) refuse('"accountUuid" is missing.');
    if (uuids.length > MOST_ACCOUNTS) refuse(`At most ${MOST_ACCOUNTS} accounts at a time.`);
    return ok(
      uuids.flatMap((accountUuid) => {
        const account = user.findAccount(accountUuid);
        if (!account) throw new Refusal(404, 'There is no such account.');
        return account.portfolio ? [{ accountUuid, ...account.portfolio.describe() }] : [];
      }),
    );
  },
  'GET /v1/portfolios/questionnaires': ({ user }) =>
    ok(
      user.accounts.flatMap((account) => {
        const all = user.applications.questionnaires.ofAccount(account);
        const active = all.findLast(({ isCompleted }) => isCompleted);
        return all.map((questionnaire) => ({
          accountUuid: account.key,
          questionnaireUuid: questionnaire.uuid,
          status: questionnaire.isCompleted ? 'Completed' : 'InProgress',
          portfolioApplicationIsActive: questionnaire === active,
        }));
      }),
    ),
  'POST /v2/portfolios/questionnaires/{uuid}/renew': ({ user, params }) => {
    const questionnaire = user.applications.questionnaires.find(params.uuid ?? '');
    const account = questionnaire && user.findAccount(questionnaire.owner);
    if (!account) throw new Refusal(404, 'There is no such questionnaire.');
    if (!account.portfolio?.renew()) throw new Refusal(409, 'There is nothing to renew.');
    return ok({ questionnaireUuid: questionnaire.uuid });
  },
  'DELETE /v1/portfolios/applications/{uuid}': ({ user, params }) => {
    const account = user.accounts.find(
      ({ portfolio }) => portfolio?.latest.portfolioApplicationUuid === params.uuid,
    );
    if (!account) throw new Refusal(404, 'There is no such application.');
    const { questionnaires } = user.applications;
    const answered = questionnaires.ofAccount(account).findLast(({ isCompleted }) => isCompleted);
    if (!account.portfolio?.withdrawReview()) {
      throw new Refusal(409, 'This is how the account is managed.');
    }
    if (answered) questionnaires.remove(answered.uuid);
    return ok({});
  },
});
