import { CANADIAN_MARKETS, ListingMarketType, US_MARKETS } from '../model/markets';
import type { OrderEntrySymbol } from '../model/types';

type MaybeSymbol = OrderEntrySymbol | null | undefined;

const getMarket = (symbol: MaybeSymbol) => symbol?.listingMarket?.trim().toUpperCase() ?? '';

const isIndex = (symbol: MaybeSymbol) => getMarket(symbol).includes('INDEX');

const isCanadianMarket = (symbol: MaybeSymbol) =>
  symbol?.isCanadianSecurity ?? CANADIAN_MARKETS.has(getMarket(symbol));

const isUSMarket = (symbol: MaybeSymbol) =>
  !isCanadianMarket(symbol) && US_MARKETS.has(getMarket(symbol));

export const SymbolHelper = {
  isIndex,
  isCanadianMarket,
  isUSMarket,
  isValidListingMarket: (symbol: MaybeSymbol) => getMarket(symbol) !== '',

  getSymbolListingMarketType(symbol: MaybeSymbol): ListingMarketType {
    if (isIndex(symbol)) return ListingMarketType.Index;
    if (isCanadianMarket(symbol)) return ListingMarketType.Canada;
    return isUSMarket(symbol) ? ListingMarketType.US : ListingMarketType.Other;
  },

  isFractionalSharesEligibleSecurity: (symbol: MaybeSymbol) => !!symbol?.isFractionalSharesEligible,

  /** Whether the security trades before and after the market's own hours. */
  isAllowedWithGTEM: (symbol: MaybeSymbol) => !!symbol?.isGtemAllowed,
};
