import type { Prices, QuoteDetailsDTO } from '../../market-data/replies';

/** Canadian securities still trade at their closing price for a while. */
export const isPostMarketInCanada = (quote?: QuoteDetailsDTO, market?: Prices) =>
  !!quote?.isCanadianSecurity && market?.exchangeStatus === 'Post-market';
