import type { MarketDataDTO, QuoteDetailsDTO } from '../../market-data/replies';

/** Canadian securities still trade at their closing price for a while. */
export const isPostMarketInCanada = (quote?: QuoteDetailsDTO, market?: MarketDataDTO) =>
  !!quote?.isCanadianSecurity && market?.exchangeStatus === 'Post-market';
