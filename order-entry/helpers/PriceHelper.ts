import { PriceType } from '../model/enums';
import { OrderEntryPricePropNames } from '../model/propNames';
import type { OrderEntryData } from '../model/types';

export const TYPE_OF_PRICE = { limitPrice: 'limitPriceType', stopPrice: 'stopPriceType' } as const;

const isPriceTypeKey = (name: string) => name === 'limitPriceType' || name === 'stopPriceType';

export const PriceHelper = {
  isPriceTypeKey,

  isPriceTypeValue: (value: unknown): value is PriceType =>
    typeof value === 'string' && Object.hasOwn(PriceType, value),

  getCurrentPriceFieldsInData: (data: OrderEntryData): OrderEntryPricePropNames[] =>
    Object.values(OrderEntryPricePropNames).filter((name) => data[name] != null),

  /** How a price is given: `limitPrice` and `stopPrice` each have a type of their own. */
  getPriceTypeOfPrice(
    fieldName: string,
    levelData: OrderEntryData | null | undefined,
  ): PriceType | null | undefined {
    if (fieldName !== 'limitPrice' && fieldName !== 'stopPrice') return undefined;
    return levelData?.[TYPE_OF_PRICE[fieldName]];
  },
};
