import { ContainerFieldHelper } from '../fields/ContainerFieldHelper';
import type { OrderEntryFieldRule, OrderEntryFields, StrategyFieldRules } from '../model/types';

/** The legs of a placed order can change, but none can be added or taken away. */
export const buildStrategyLegsRules = (
  strategy: StrategyFieldRules,
  isModify: boolean,
): OrderEntryFieldRule =>
  ContainerFieldHelper.buildContainerRules({ strategy }, { required: true, readOnly: isModify });

/** The rules of the legs, once a strategy has been chosen. */
export function getStrategyRules(fields: OrderEntryFields): StrategyFieldRules | undefined {
  const {
    legs,
    minLegsAmount,
    maxLegsAmount = 0,
    minStockLegsAmount = 0,
    maxStockLegsAmount = 0,
  } = fields.strategyLegs?.children?.strategy ?? {};
  return legs && minLegsAmount
    ? { legs, minLegsAmount, maxLegsAmount, minStockLegsAmount, maxStockLegsAmount }
    : undefined;
}
