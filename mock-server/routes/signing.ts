import { page, untitledPage } from '../identity/pages.ts';
import { escapeHtml } from '../server/escapeHtml.ts';
import { ok, Refusal, redirect } from '../server/reply.ts';
import { type ClientRequest, type FirmRequest, oneOf, readBody } from '../server/request.ts';
import { clientRoutes, openRoutes } from '../server/router.ts';
import type { Account } from '../world/account.ts';
import { type Envelope, getPapers, isSigned, sign } from '../world/signing.ts';

function findAccount({ user, params }: ClientRequest) {
  const account = user.findAccount(params.id ?? '');
  if (!account) throw new Refusal(404, 'There is no such account.');
  return account;
}

function findAccountOfApplication({ user, params }: ClientRequest) {
  const application = user.applications.find(params.id ?? '');
  if (!application) throw new Refusal(404, 'There is no such application.');
  const account = user.findAccount(application.accountKey ?? '');
  if (!account) throw new Refusal(409, 'This application was not submitted.');
  return account;
}

function findManagedAccount({ user, params }: ClientRequest) {
  const account = user.accounts.find(
    ({ portfolio }) => portfolio?.latest.portfolioApplicationUuid === params.id,
  );
  if (!account) throw new Refusal(404, 'There is no such agreement.');
  return account;
}

const describe = ({ user }: ClientRequest, account: Account) =>
  ok({
    status: isSigned(account, 'papers') ? 'Completed' : 'Pending',
    signers: [{ customerUuid: user.profileId, documents: getPapers(account) }],
  });

/** An address that opens the provider's page, for the client who asked for it. */
const makeAddress = (
  { world, user, origin }: ClientRequest,
  { key: accountKey }: Account,
  envelope: Pick<Envelope, 'kind' | 'returnUrl'>,
) =>
  `${origin}/sign/${world.vault.issue('envelope', { userId: user.id, accountKey, ...envelope })}`;

const openPapers = (request: ClientRequest, account: Account) => {
  const { returnUrl } = readBody(request, { returnUrl: 'text' });
  return ok({ url: makeAddress(request, account, { kind: 'papers', returnUrl }) });
};

const ownRoutes = [
  ...clientRoutes('/api/v1/account-onboarding', {
    'GET /accounts/{id}/e-signature': (request) => describe(request, findAccount(request)),
    'GET /applications/{id}/e-signature': (request) =>
      describe(request, findAccountOfApplication(request)),
    'POST /accounts/{id}/e-signature/url': (request) => openPapers(request, findAccount(request)),
    'POST /applications/{id}/e-signature/url': (request) =>
      openPapers(request, findAccountOfApplication(request)),
  }),
  ...clientRoutes('/api/v1/portfolios/applications', {
    'POST /{id}/ima-sign': (request) => {
      const { callbackUrl } = readBody(request, { callbackUrl: 'text' });
      const account = findManagedAccount(request);
      return ok({
        esignUrl: makeAddress(request, account, { kind: 'agreement', returnUrl: callbackUrl }),
        isEsignAvailable: !isSigned(account, 'agreement'),
      });
    },
    'PUT /{id}/ima-sign': (request) => {
      const { session, eventStatus } = readBody(request, {
        session: 'text',
        eventStatus: 'text',
        envelopeId: 'text',
      });
      oneOf(eventStatus, ['signing_complete', 'viewing_complete'], 'eventStatus');
      const account = findManagedAccount(request);
      // The firm takes the provider's word for it, not the app's.
      const proof = request.world.vault.take('signature', session);
      const processSuccessful = proof?.accountKey === account.key;
      if (processSuccessful) sign(account, 'agreement');
      return ok({ processSuccessful });
    },
  }),
];

function findEnvelope({ world, params }: FirmRequest) {
  const id = params.id ?? '';
  const envelope = world.vault.read('envelope', id);
  const account = envelope && world.users.get(envelope.userId)?.findAccount(envelope.accountKey);
  return account && { ...envelope, id, account };
}

const EXPIRED = () =>
  page('This page has expired', '<p>Go back to the app, and open your documents again.</p>', 410);

const button = (answer: string, label: string, look = '') =>
  `<button name="answer" value="${answer}" class="${look}">${label}</button>`;

function showEnvelope({ account, kind }: NonNullable<ReturnType<typeof findEnvelope>>) {
  const papers = kind === 'papers' ? getPapers(account) : ['Investment management agreement'];
  const list = papers.map((name) => `<h2>${escapeHtml(name)}</h2><p>${TEXTS[kind]}</p>`).join('');
  if (isSigned(account, kind)) {
    return page(
      'You’ve signed these documents',
      `${list}<form method="post">${button('close', 'Close')}</form>`,
    );
  }
  return page(
    'Review and sign',
    `${list}<p>By pressing “Finish” you sign for account ${account.number}.</p><form method="post">${button('finish', 'Finish')}${button('later', 'Finish later', 'second')}${button('decline', 'Decline to sign', 'second')}</form>`,
  );
}

const TEXTS = {
  papers:
    'Everything that you told us is in here. Brimvel opens the account in your name, and keeps your money and your securities for you.',
  agreement:
    'Brimvel chooses the investments of your account, according to the portfolio that you accepted. You can end this at any time.',
};

const EVENTS = {
  finish: 'signing_complete',
  later: 'cancel',
  decline: 'decline',
  close: 'viewing_complete',
};

/** The provider's pages, and those to which it sends clients back. */
const pageRoutes = openRoutes('', {
  'GET /sign/{id}': (request) => {
    const envelope = findEnvelope(request);
    return envelope ? showEnvelope(envelope) : EXPIRED();
  },
  'POST /sign/{id}': (request) => {
    const envelope = findEnvelope(request);
    if (!envelope) return EXPIRED();
    const { account, kind, id, returnUrl } = envelope;
    const { answer } = readBody(request, { answer: 'text' });
    const event = EVENTS[oneOf(answer, ['finish', 'later', 'decline', 'close'], 'answer')];
    const query = new URLSearchParams({ event, envelopeId: id.slice(0, 12) });
    if (kind === 'agreement') {
      const isProven = answer === 'finish' || isSigned(account, kind);
      const proof = isProven && request.world.vault.issue('signature', { accountKey: account.key });
      query.set('docusignSK', proof || 'none');
    } else if (answer === 'finish') sign(account, kind);
    return redirect(`${returnUrl}?${query}`);
  },
  'GET /e-sign-return': () => untitledPage('Back to the app', ''),
  'GET /ima-return': () => untitledPage('Back to the app', ''),
});

export const signingRoutes = [...ownRoutes, ...pageRoutes];
