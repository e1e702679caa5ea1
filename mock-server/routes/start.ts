import { ok, Refusal } from '../server/reply.ts';
import { type ClientRequest, oneOf, readAnswers, readBody } from '../server/request.ts';
import { clientRoutes, openRoutes } from '../server/router.ts';
import { addDays, atEastern, instantOf } from '../world/calendar.ts';
import { secondStepOf } from './secondStep.ts';

const feature = (flag: string) => ({
  flag,
  title: flag,
  description: '',
  redirectUrl: '',
  canBeOptedOut: true,
  maxSkipsAllowed: 5,
  status: 'Active',
  target: 'FirmWide',
  enrollmentInformation: { status: 'Enrolled', skipCount: 0 },
});

const forget = (request: ClientRequest, deviceId?: string) => {
  const { user } = request;
  if (deviceId && !user.devices.some((device) => device.deviceId === deviceId)) {
    throw new Refusal(404, 'This device is not known.');
  }
  user.devices = deviceId ? user.devices.filter((device) => device.deviceId !== deviceId) : [];
  return ok();
};

/** What the app asks for before its first screen, and for its security settings. */
export const startRoutes = [
  ...openRoutes('', {
    'GET /remote-config': ({ world }) => ok(world.remote),
  }),
  ...clientRoutes('/api', {
    'GET /v2/staggered-rollout/features': () =>
      ok({ features: [feature('INVESTING'), feature('BANKING')] }),
    'GET /v2/staggered-rollout/features/{name}': ({ params }) =>
      ok({ feature: feature(params.name ?? '') }),
    'GET /v1/enterprise-accounts-lookup': ({ user }) =>
      ok({
        data: {
          investingAccounts: user.accounts.map((account) => ({
            number: account.number,
            name: `${account.type} ${account.row.detailType}`,
            creationDate: atEastern(account.opened),
            accountMetadata: { accountStatus: account.status, accountUuid: account.key },
          })),
        },
      }),
    'GET /v1/consent-management/profiles/me/consents': ({ user, query }) => {
      const wanted = query.get('purpose');
      const application = query.get('applicationIdentifier') ?? undefined;
      return ok(
        user.consents.filter(
          ({ purpose, applicationIdentifier }) =>
            (!wanted || purpose === wanted) && applicationIdentifier === application,
        ),
      );
    },
    'POST /v1/consent-management/profiles/me/consents': (request) => {
      const { purpose, status, source } = readBody(request, {
        purpose: 'text',
        status: 'text',
        source: 'text',
      });
      const known = oneOf(purpose, ['privacy', 'casl'], 'purpose');
      const answer = oneOf(status, ['accepted', 'skipped'], 'status');
      const { user, world } = request;
      const { applicationIdentifier } = readAnswers(request, { applicationIdentifier: 'text' });
      const subject = applicationIdentifier ?? undefined;
      user.consents = [
        ...user.consents.filter(
          (consent) => consent.purpose !== known || consent.applicationIdentifier !== subject,
        ),
        {
          purpose: known,
          status: answer,
          source,
          consentDate: new Date(world.now()).toISOString(),
          shouldRequestConsent: false,
          applicationIdentifier: subject,
        },
      ];
      return ok({});
    },
    'GET /v1/analytics/gmpkey': () => ok({ value: 'gmp-1' }),
    'POST /v2/notifications/register-device': (request) => {
      readBody(request, { tokenType: 'text', token: 'text', deviceId: 'text', deviceType: 'text' });
      return ok({});
    },
    'GET /v1/market-data-agreements/pending': ({ world }) =>
      ok({ hasPendingAgreements: world.hasPendingMarketData }),
    'GET /v1/users/last-login': ({ world }) =>
      ok({
        occurrence: new Date(instantOf(addDays(world.calendar.today, -1), '18:30')).toISOString(),
        browserName: 'Chrome',
        applicationName: 'TolvarMobile',
        operatingSystemFamily: 'Android',
        country: 'Canada',
      }),
    'GET /v1/users/trusted-devices': ({ user }) => ok(user.devices),
    'DELETE /v1/users/trusted-devices': (request) => forget(request),
    'DELETE /v1/users/trusted-devices/{deviceId}': (request) =>
      forget(request, request.params.deviceId),
    'GET /v1/users/mfa-settings': ({ user }) => ok(secondStepOf(user)),
    'PUT /v1/users/mfa-settings': (request) => {
      const { alwaysRequireMfa } = readBody(request, { alwaysRequireMfa: 'boolean' });
      request.user.alwaysRequiresCode = alwaysRequireMfa;
      return ok({});
    },
    'GET /v1/users/roles': ({ user }) => ok(user.roles),
    'PATCH /v1/users/roles': (request) => {
      const role = oneOf(readBody(request, { role: 'text' }).role, ['Trader', 'Investor'], 'role');
      request.user.roles = role === 'Trader' ? ['Investor', 'Trader'] : ['Investor'];
      return ok();
    },
    'GET /v1/customers/me/basic': ({ user }) =>
      ok({ firstName: user.name.firstName, lastName: user.name.lastName }),
    'GET /v1/customers/me/preferences': ({ user }) => ok({ data: user.preferences }),
    'PUT /v1/customers/me/preferences': (request) => {
      readBody(request, {});
      request.user.preferences = request.body;
      return ok({});
    },
    'GET /v1/affiliate-campaigns/promo-code/refer-a-friend-pin': ({ user }) =>
      ok({ value: `BV-${user.id.slice(0, 5).toUpperCase()}-26` }),
    'GET /v1/inbox/messages': ({ user }) =>
      ok(
        messagesOf(user.id).map(({ messageUuid, status }) => ({
          messageUuid,
          status: user.readMessages.has(messageUuid) ? 'Read' : status,
        })),
      ),
    'GET /v1/inbox/messages/{uuid}': ({ user, params }) => ok(findMessage(user.id, params.uuid)),
    'POST /v1/inbox/messages/{uuid}/read': ({ user, params }) => {
      user.readMessages.add(findMessage(user.id, params.uuid).messageUuid);
      return ok({});
    },
  }),
];

const OLD_MESSAGE = {
  messageUuid: '00000000-0000-4000-8000-000000000701',
  status: 'Read',
  header: 'Welcome to Brimvel',
  body: '<p>Thank you for choosing us.</p>',
};
const URGENT_MESSAGE = {
  messageUuid: '00000000-0000-4000-8000-000000000702',
  status: 'Unread',
  header: 'Two of your accounts are restricted',
  body: '<p>We need to confirm some details with you. <a href="https://www.brimvel.example/contact">Contact us</a> to lift the restriction.</p>',
};

const messagesOf = (userId: string) =>
  userId === 'restricted' ? [OLD_MESSAGE, URGENT_MESSAGE] : [OLD_MESSAGE];

function findMessage(userId: string, uuid?: string) {
  const message = messagesOf(userId).find(({ messageUuid }) => messageUuid === uuid);
  if (!message) throw new Refusal(404, 'There is no such message.');
  return message;
}
