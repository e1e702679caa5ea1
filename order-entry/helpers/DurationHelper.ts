import { Duration, OrderMode, type OrderType, type Status } from '../model/enums';
import { getOptionDurations, STOCK_DURATIONS } from '../model/markets';
import type { OrderEntryData, OrderEntrySymbol } from '../model/types';
import { OrderTypeHelper } from './OrderTypeHelper';
import { StatusHelper } from './StatusHelper';
import { SymbolHelper } from './SymbolHelper';

const STRATEGY_DURATIONS: readonly Duration[] = [Duration.Day, Duration.GoodTillCanceled];

export const DurationHelper = {
  isValidGtdDuration: (duration: unknown) => duration === Duration.GoodTillDate,

  isGoodTillDateReadOnly: (status: Status | null | undefined) =>
    !!status && StatusHelper.isStatusNotModifiable(status),

  isLegsDurationChanged: ({ profit, loss }: OrderEntryData) =>
    (!!profit && 'duration' in profit) || (!!loss && 'duration' in loss),

  getAllowedDurations(
    orderMode: OrderMode | null | undefined,
    orderType: OrderType | null | undefined,
    symbol: OrderEntrySymbol | null | undefined,
  ): readonly Duration[] {
    if (orderMode === OrderMode.Strategy) {
      return SymbolHelper.isCanadianMarket(symbol) ? [Duration.Day] : STRATEGY_DURATIONS;
    }
    const isKnown = OrderTypeHelper.isOrderTypeValue(orderType);
    if (orderMode === OrderMode.Option) return getOptionDurations(isKnown ? orderType : 'Limit');

    const durations = STOCK_DURATIONS[isKnown ? orderType : 'Limit'];
    if (SymbolHelper.isAllowedWithGTEM(symbol)) return durations;
    return durations.filter((duration) => duration !== Duration.GoodTillExtendedDay);
  },
};
