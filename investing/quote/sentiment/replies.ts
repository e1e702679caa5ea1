import { listOf, maybe } from '@tolvar/common-kit/requests';
import { fallback, type InferOutput, number, object, string, union } from 'valibot';

export const SeekingAlphaType = {
  Bearish: 'bearish',
  Bullish: 'bullish',
  VeryBearish: 'veryBearish',
  VeryBullish: 'veryBullish',
  Neutral: 'neutral',
} as const;

const link = object({ link: string(), title: fallback(string(), '') });

const insight = object({
  id: union([string(), number()]),
  type: fallback(string(), ''),
  /** The author's argument. */
  reason: fallback(string(), ''),
  author: maybe(object({ image: maybe(object({ medium: maybe(string()) })) })),
  article: object({
    title: fallback(string(), ''),
    link: fallback(string(), ''),
    publishDateTime: maybe(string()),
    commentCount: maybe(number()),
    summary: fallback(listOf(string()), []),
    moreLinks: fallback(listOf(link), []),
  }),
});

export type SeekingAlphaInsightDTO = InferOutput<typeof insight>;

export const sentiments = object({
  bullsSaySentiments: maybe(listOf(insight)),
  bearsSaySentiments: maybe(listOf(insight)),
});

export type BullsBearsSentimentsDTO = InferOutput<typeof sentiments>;
