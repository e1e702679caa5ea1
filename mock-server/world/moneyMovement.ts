import type { Account } from './account.ts';
import { Banks } from './banks.ts';
import type { Calendar } from './calendar.ts';
import { Cards } from './cards.ts';
import { InstantDeposits } from './instantDeposits.ts';
import { Plans } from './plans.ts';
import type { Market } from './securities.ts';
import { Till } from './till.ts';
import { Withdrawals } from './withdrawals.ts';

/** How a client's money gets to the firm and back. */
export class MoneyMovement {
  readonly banks = new Banks();
  readonly cards: Cards;
  readonly deposits: InstantDeposits;
  readonly plans: Plans;
  readonly withdrawals: Withdrawals;

  constructor(accounts: Account[], market: Market, calendar: Calendar) {
    const till = new Till(market, calendar);
    this.cards = new Cards(calendar);
    this.deposits = new InstantDeposits(accounts, this.cards, till, calendar);
    this.plans = new Plans(accounts, this.banks, till, calendar);
    this.withdrawals = new Withdrawals(till);
  }
}
