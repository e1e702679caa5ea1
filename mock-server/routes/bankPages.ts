import { page } from '../identity/pages.ts';
import { escapeHtml } from '../server/escapeHtml.ts';
import { Refusal } from '../server/reply.ts';
import { type FirmRequest, readBody } from '../server/request.ts';
import { openRoutes } from '../server/router.ts';
import { INSTITUTIONS } from '../world/banks.ts';

const dollars = (amount: number) =>
  amount.toLocaleString('en-CA', { style: 'currency', currency: 'CAD' });

function findTransfer({ world, params }: FirmRequest) {
  for (const { money } of world.users.values()) {
    const deposit = money.deposits.find(params.id ?? '', world.now());
    if (deposit?.type === 'interac') return { deposit, deposits: money.deposits };
  }
  throw new Refusal(404, 'There is no such transfer.');
}

const OVER = {
  inReview: 'We’re looking into this transfer.',
  completed: 'This transfer has been paid.',
  failed: 'This transfer didn’t go through.',
  cancelled: 'This transfer was cancelled.',
};

function showTransfer(request: FirmRequest) {
  const { status, amount } = findTransfer(request).deposit;
  const title = 'Maple Trust: Interac e-Transfer';
  if (status !== 'inProgress') {
    return page(title, `<p>${OVER[status]}</p><p>Go back to the app.</p>`);
  }
  return page(
    title,
    `<p>Brimvel asks you for <b>${dollars(amount)}</b>.</p><form method="post"><button name="answer" value="pay">Pay</button><button name="answer" value="decline">Decline</button></form>`,
  );
}

/** The provider's pages speak to their own window, once they are there. */
const say = (message: object) =>
  `<script>addEventListener('load', () => setTimeout(() => postMessage(${JSON.stringify(message)}, '*'), 100))</script>`;

const CANCEL = `<button type="button" onclick="postMessage({ step: 'CLOSE' }, '*')">Cancel</button>`;

/** The app opens a page before it has a token, and again with it. */
function withToken(
  { query, world }: FirmRequest,
  show: (token: string) => ReturnType<typeof page>,
) {
  const token = query.get('token') ?? '';
  if (!token) return page('One moment', '');
  if (world.vault.read('provider', token)) return show(token);
  return page('This page has expired', say({ step: 'ERROR', error: 'TokenExpired' }));
}

/** Each bank with a button of its own. The last one's service is down. */
const chooseBank = (title: string) =>
  page(
    title,
    `<form method="post">${INSTITUTIONS.map(
      ({ code, institutionName }) =>
        `<button name="bank" value="${code}">${escapeHtml(institutionName)}</button>`,
    ).join('')}${CANCEL}</form>`,
  );

function readBank(request: FirmRequest) {
  const { bank } = readBody(request, { bank: 'text' });
  const index = INSTITUTIONS.findIndex(({ code }) => code === bank);
  const institution = INSTITUTIONS[index];
  if (!institution) throw new Refusal(400, 'This bank is not known.');
  return { institution, index, isDown: index === INSTITUTIONS.length - 1 };
}

const showDown = (bank: string) =>
  page(`${bank} can’t be reached`, say({ step: 'ERROR', error: 'Generic' }));

/** Of banks, and of the provider that connects cards and bank accounts with the firm. */
export const bankPageRoutes = [
  ...openRoutes('/bank/interac', {
    'GET /{id}': showTransfer,
    'POST /{id}': (request) => {
      const { deposit, deposits } = findTransfer(request);
      if (readBody(request, { answer: 'text' }).answer === 'pay') deposits.pay(deposit);
      else deposits.cancel(deposit);
      return showTransfer(request);
    },
  }),
  ...openRoutes('/bank-link', {
    'GET /institution-list': (request) =>
      withToken(request, () => chooseBank('Connect a debit card')),
    'POST /institution-list': (request) =>
      withToken(request, (token) => {
        const { institution, isDown } = readBank(request);
        if (isDown) return showDown(institution.institutionName);
        return page(
          'Your card is connected',
          say({ step: 'SUCCESS', UserId: `source-${institution.code}-${token.slice(0, 8)}` }),
        );
      }),
    'GET /aggregation': (request) => withToken(request, () => chooseBank('Connect a bank account')),
    'POST /aggregation': (request) =>
      withToken(request, () => {
        const { institution, index, isDown } = readBank(request);
        if (isDown) return showDown(institution.institutionName);
        const requestid = request.world.vault.issue('linkedBank', {
          accountNumber: `555004${index + 1}`,
          transitNumber: '00077',
          currency: 'CAD',
          institution,
        });
        return page(
          'Your bank account is connected',
          say({ step: 'CONNECTIONSUCCESSFULLYCOMPLETED', data: { requestid } }),
        );
      }),
  }),
];
