import type { OrderEntryData, OrderStateContext } from '../model/types';

/** The record of the main order, or of the exit leg whose field is being validated. */
export function getLevelData(data: OrderEntryData | null | undefined, context: OrderStateContext) {
  const leg = context.getBracketLeg();
  return leg ? data?.[leg] : data;
}

/** The value that an order under modification had when it was loaded. */
export function getPlacedValue(fieldName: string, context: OrderStateContext): unknown {
  if (!context.isModifyOrder) return undefined;
  const placed: Record<string, unknown> = {
    ...getLevelData(context.getInitialModifyOrderData(), context),
  };
  return placed[fieldName];
}
