import { exchangeStatus } from '../model/preferenceValues';
import type { MarketDataDTO } from './replies';

/** Whether a price from outside the regular hours is worth showing. */
export function getExtendedHoursRules(
  quote?: Pick<MarketDataDTO, 'exchangeStatus' | 'afterHourPriceChangeAmount'> | null,
) {
  const isPreMarket = quote?.exchangeStatus === exchangeStatus.PreMarket;
  const isPostMarket =
    quote?.exchangeStatus === exchangeStatus.PostMarket ||
    (quote?.exchangeStatus === exchangeStatus.Closed && !!quote.afterHourPriceChangeAmount);
  return { isExtendedHours: isPreMarket || isPostMarket, isPreMarket, isPostMarket };
}

export const getSymbolPriceFromMarketData = (quote?: MarketDataDTO | null) =>
  quote ? { amount: quote.lastPrice, currencyCode: quote.currency } : null;
