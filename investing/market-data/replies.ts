import { listOf, maybe } from '@tolvar/common-kit/requests';
import { boolean, type InferOutput, looseObject, number, object, string } from 'valibot';

/** What a security costs, at one moment. Changes in percent are fractions. */
export const marketData = object({
  securityUuid: string(),
  snapDateTime: maybe(string()),
  lastPrice: maybe(number()),
  priceChangeAmount: maybe(number()),
  priceChangePercent: maybe(number()),
  exchangeStatus: maybe(string()),
  afterHourLastPrice: maybe(number()),
  afterHourPriceChangeAmount: maybe(number()),
  afterHourPriceChangePercent: maybe(number()),
  bidPrice: maybe(number()),
  askPrice: maybe(number()),
  bidSize: maybe(number()),
  askSize: maybe(number()),
  dailyHighPrice: maybe(number()),
  dailyLowPrice: maybe(number()),
  volume: maybe(number()),
  currency: maybe(string()),
});

export type MarketDataDTO = InferOutput<typeof marketData>;

export const marketDataList = listOf(marketData);

/** A row of the search. It is kept whole among the recent searches. */
const searchItem = looseObject({
  /** A security without it has no quote. */
  securityUuid: maybe(string()),
  symbol: string(),
  description: maybe(string()),
  companyName: maybe(string()),
  type: maybe(string()),
  isQuotable: maybe(boolean()),
});

export type SecuritySearchItem = InferOutput<typeof searchItem>;

export const searchItems = listOf(searchItem);
