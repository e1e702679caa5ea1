import { momentET } from '@tolvar/common-kit';
import type { Prices, QuoteDetailsDTO } from '../../market-data/replies';

const ENDS_AT_HOUR = 17;

/** Canadian securities still trade at their closing price for a while, and other markets for longer. */
export const isPostMarketInCanada = (quote?: QuoteDetailsDTO, market?: Prices) =>
  !!quote?.isCanadianSecurity &&
  market?.exchangeStatus === 'Post-market' &&
  momentET().hour() < ENDS_AT_HOUR;
