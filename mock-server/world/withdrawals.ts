import type { Account } from './account.ts';
import { balancesOf } from './balances.ts';
import type { BankAccount } from './banks.ts';
import { round } from './money.ts';
import type { Till } from './till.ts';

export type Withdrawal = {
  key: string;
  account: Account;
  /** What the firm said when it was asked to move the money. */
  outcome?: { objection?: string };
};

/** What is opened moves no money until the client asks for it, and then once. */
export class Withdrawals {
  private readonly all: Withdrawal[] = [];
  private readonly till: Till;

  constructor(till: Till) {
    this.till = till;
  }

  open(account: Account) {
    const withdrawal: Withdrawal = { key: `withdrawal-${this.all.length + 1}`, account };
    this.all.push(withdrawal);
    return withdrawal;
  }

  find(key: string) {
    return this.all.find((withdrawal) => withdrawal.key === key);
  }

  /** Asked a second time, the firm says the same again. */
  carryOut(withdrawal: Withdrawal, bank: BankAccount, amount: number, linked?: Account) {
    withdrawal.outcome ??= this.pay(withdrawal.account, bank, amount, linked);
    return withdrawal.outcome;
  }

  private pay(account: Account, { currency }: BankAccount, amount: number, linked?: Account) {
    const { totalBuyingPower, totalEquity } = balancesOf(account, linked);
    const { combined } = account.isManaged ? totalEquity : totalBuyingPower;
    const most = combined.find(({ currencyCode }) => currencyCode === currency)?.amount ?? 0;
    if (amount > most) return { objection: 'The amount is more than you can withdraw.' };
    if (account.isManaged) this.till.sellFor(account, round(amount - account.now().cash.CAD));
    this.till.withdraw(account, amount, currency);
    return {};
  }
}
