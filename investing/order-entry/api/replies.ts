import { maybe } from '@tolvar/common-kit/requests';
import { type InferOutput, number, object, string } from 'valibot';

/** How much of the security the account holds. */
export const orderFlow = object({ sharesOwned: maybe(object({ amount: maybe(number()) })) });

export type OrderFlowDTO = InferOutput<typeof orderFlow>;

/** What an order would cost, or bring in. */
export const orderImpact = object({
  /** The side as the firm books it: selling more than the account holds is "Short". */
  clientSideAction: maybe(string()),
  quantity: maybe(number()),
  price: maybe(number()),
  /** An amount, perhaps with commas between its thousands. */
  tradeValue: maybe(string()),
  /** Begins with such an amount. */
  tradeValueCalculationLabel: maybe(string()),
  estimatedCommissions: maybe(number()),
});

export type OrderImpact = InferOutput<typeof orderImpact>;
