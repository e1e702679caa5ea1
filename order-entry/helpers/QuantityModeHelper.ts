import { Duration, OrderMode, OrderType, QuantityMode } from '../model/enums';
import type { OrderEntryData } from '../model/types';
import { SymbolHelper } from './SymbolHelper';

export const QuantityModeHelper = {
  /** The kind of order that may hold parts of a share, whatever number it has now. */
  isFractional: (data: OrderEntryData | null | undefined) =>
    data?.orderMode === OrderMode.Stock &&
    data.orderType === OrderType.Market &&
    data.duration === Duration.Day &&
    SymbolHelper.isFractionalSharesEligibleSecurity(data.symbol),

  isQuantityModeAllowed(
    quantityMode: QuantityMode | null | undefined,
    orderMode: OrderMode,
    orderType: OrderType | null | undefined,
    isBracketOrder: boolean,
  ): boolean {
    if (quantityMode !== QuantityMode.Dollar) return true;
    if (isBracketOrder) return false;
    if (orderType === OrderType.Limit) return orderMode !== OrderMode.Strategy;
    return orderMode === OrderMode.Stock && orderType === OrderType.Market;
  },
};
