import type { OrderEntryData, OrderStateContext } from '../model/types';

/** The record of the main order, or of the exit leg whose field is being validated. */
export function getLevelData(data: OrderEntryData | null | undefined, context: OrderStateContext) {
  const leg = context.getBracketLeg();
  return leg ? data?.[leg] : data;
}

/** The value that an order under modification had when it was loaded. */
export function getPlacedValue(fieldName: string, context: OrderStateContext): unknown {
  if (!context.isModifyOrder) return undefined;
  return getValue(getLevelData(context.getInitialModifyOrderData(), context), fieldName);
}

export const getValue = (data: OrderEntryData | null | undefined, fieldName: string): unknown =>
  data ? Reflect.get(data, fieldName) : undefined;
