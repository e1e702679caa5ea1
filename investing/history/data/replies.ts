import { listOf, maybe, money, pageOf } from '@tolvar/common-kit/requests';
import { array, fallback, type InferOutput, number, object, string, union } from 'valibot';

export const transaction = object({
  transactionUuid: string(),
  account: object({ key: string() }),
  transactionType: fallback(string(), ''),
  transactionDate: maybe(string()),
  settlementDate: maybe(string()),
  action: maybe(string()),
  symbol: maybe(string()),
  description: maybe(string()),
  price: maybe(money),
  quantity: maybe(union([number(), object({ amount: number() })])),
  commission: maybe(money),
  gross: maybe(money),
  net: fallback(object({ amount: maybe(number()), currencyCode: maybe(string()) }), {}),
  fx: maybe(object({ baseCurrency: money, averageRate: number() })),
});

export type TransactionDTO = InferOutput<typeof transaction>;

export const transactionsPage = pageOf(transaction);

export const transactionsSummaries = array(
  object({
    name: string(),
    transactionCount: maybe(number()),
    transactionsTotals: fallback(listOf(money), []),
    /** Unique to the group. */
    url: string(),
  }),
);

export type TransactionsSummaryDTO = InferOutput<typeof transactionsSummaries>[number];
