import { ok, Refusal, refuse } from '../server/reply.ts';
import { readBody } from '../server/request.ts';
import { clientRoutes } from '../server/router.ts';
import type { Account } from '../world/account.ts';
import type { BankAccount } from '../world/banks.ts';

const toExternalAccount = (bank: BankAccount) => ({
  eft_id: bank.eftId,
  external_account_nickname: bank.nickname,
  external_account_number: bank.accountNumber,
  transit_number: bank.transitNumber,
  institution_number: bank.institution.institutionNumber,
  institution_description: bank.institution.institutionName,
  currency: bank.currency,
});

const canPay = ({ status }: Account) => status === 'Complete';

export const withdrawalRoutes = clientRoutes('/api/v1/withdrawals', {
  'POST ': (request) => {
    const { user, world } = request;
    const account =
      user.findAccount(readBody(request, { account_uuid: 'text' }).account_uuid) ??
      refuse('This account is not known.');
    if (!canPay(account)) throw new Refusal(403, 'Nothing can be withdrawn from this account.');
    const { key } = user.money.withdrawals.open(account);
    return ok({
      withdrawal_key: key,
      account_id: account.number,
      comments: '',
      closerequest: false,
      description: 'Withdrawal',
      timestamp: new Date(world.now()).toISOString(),
      ticket_key: `ticket-${key}`,
      pre_approval_required: false,
      tax_type: 'None',
      auto_eligible: true,
      availableValues: {
        externalAccounts: user.money.banks.for(account).map(toExternalAccount),
      },
    });
  },
  'PUT /{key}': (request) => {
    const { user, params, header } = request;
    const { withdrawals, banks } = user.money;
    const withdrawal = withdrawals.find(params.key ?? '');
    if (!withdrawal) throw new Refusal(404, 'There is no such withdrawal.');
    if (header('system_id') !== '2') refuse('"system_id" has to be 2.');

    const body = readBody(request, { eft_id: 'text', amount: 'record', method: 'text' });
    const { amount, currency_code } = readBody(
      { body: body.amount },
      { amount: 'number', currency_code: 'text' },
    );
    const bank =
      banks.for(withdrawal.account).find(({ eftId }) => eftId === body.eft_id) ??
      refuse('This bank account is not on file.');
    if (currency_code !== bank.currency) refuse('The bank account has another currency.');
    if (amount <= 0) refuse('The amount has to be more than 0.');

    const linked = user.linkedTo(withdrawal.account);
    const { objection } = withdrawals.carryOut(withdrawal, bank, amount, linked);
    return ok(objection ? { validation_results: { message: objection } } : {});
  },
});
