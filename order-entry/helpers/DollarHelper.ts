import { DEFAULT_OPTION_MULTIPLIER } from '../model/constants';

export const DollarHelper = {
  isAskBidOrLimitPriceValid: (
    price: unknown,
    upperBound = Number.POSITIVE_INFINITY,
  ): price is number =>
    typeof price === 'number' && Number.isFinite(price) && price > 0 && price <= upperBound,

  multiplyLimitPrice: (price: number | null | undefined, multiplier: number): number =>
    Number(((price ?? 0) * multiplier).toPrecision(15)),

  getValidMultiplierFromSymbolOrDefault: (multiplier: number | null | undefined): number =>
    multiplier && Number.isFinite(multiplier) && multiplier > 0
      ? multiplier
      : DEFAULT_OPTION_MULTIPLIER,
};
