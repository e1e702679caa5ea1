import { listOf, maybe } from '@tolvar/common-kit/requests';
import { type InferOutput, nullable, number, object, string } from 'valibot';

/** What the vendor says of a security. Shares and changes are fractions: 0.5 is 50%. */
const smartScore = object({
  securityUuid: maybe(string()),
  symbol: maybe(string()),
  /** From 1 to 10, or null for a stock that the vendor has none for. */
  smartScore: maybe(nullable(number())),
  priceTarget: maybe(number()),
  analystConsensus: maybe(string()),
  bloggerConsensus: maybe(string()),
  bloggerBullishSentiment: maybe(number()),
  bloggerSectorAverage: maybe(number()),
  newsSentiment: maybe(string()),
  newsSentimentsBullishPercent: maybe(number()),
  newsSentimentsBearishPercent: maybe(number()),
  simpleMovingAverage: maybe(string()),
  technicalsTwelveMonthsMomentum: maybe(number()),
  hedgeFundTrend: maybe(string()),
  /** In shares. */
  hedgeFundTrendValue: maybe(number()),
  insiderTrend: maybe(string()),
  insidersLast3MonthsSum: maybe(number()),
  investorSentiment: maybe(string()),
  investorHoldingChangeLast7Days: maybe(number()),
  investorHoldingChangeLast30Days: maybe(number()),
  fundamentalsReturnOnEquity: maybe(number()),
  fundamentalsAssetGrowth: maybe(number()),
});

export type SmartScoreDTO = InferOutput<typeof smartScore>;

export const smartScores = listOf(smartScore);
export const agreement = object({ status: maybe(string()) });
