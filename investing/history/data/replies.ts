import { maybe, money, pageOf } from '@tolvar/common-kit/requests';
import {
  array,
  fallback,
  type InferOutput,
  number,
  object,
  pipe,
  string,
  transform,
  union,
} from 'valibot';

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

const isKnown = <Value>(value: Value | undefined): value is Value => value !== undefined;

export const transactionsSummaries = array(
  object({
    name: string(),
    transactionCount: maybe(number()),
    transactionsTotals: fallback(
      pipe(
        array(maybe(money)),
        transform((totals) => totals.filter(isKnown)),
      ),
      [],
    ),
    /** Unique to the group. */
    url: string(),
  }),
);

export type TransactionsSummaryDTO = InferOutput<typeof transactionsSummaries>[number];
