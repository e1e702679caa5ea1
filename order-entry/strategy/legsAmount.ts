import type { StrategyTypes } from '../model/enums';
import type { StrategyLegsAmountRules } from '../model/types';

const count = (legs: number, stockLegs = 0): StrategyLegsAmountRules => ({
  minLegsAmount: legs,
  maxLegsAmount: legs,
  minStockLegsAmount: stockLegs,
  maxStockLegsAmount: stockLegs,
});

const LEGS_AMOUNT: Record<StrategyTypes, StrategyLegsAmountRules> = {
  Custom: { minLegsAmount: 2, maxLegsAmount: 4, minStockLegsAmount: 0, maxStockLegsAmount: 1 },
  VerticalCall: count(2),
  VerticalPut: count(2),
  CalendarCall: count(2),
  CalendarPut: count(2),
  DiagonalCall: count(2),
  DiagonalPut: count(2),
  Straddle: count(2),
  Strangle: count(2),
  ButterflyCall: count(3),
  ButterflyPut: count(3),
  CondorCall: count(4),
  CondorPut: count(4),
  IronButterfly: count(4),
  IronCondor: count(4),
  Collar: count(3, 1),
  CoveredCall: count(2, 1),
  MarriedPut: count(2, 1),
  Call: count(0),
  Put: count(0),
};

export class StrategyLegsAmountFieldBuilder {
  buildStrategyLegsAmountRules(
    strategyType: StrategyTypes | null | undefined,
  ): StrategyLegsAmountRules {
    return (strategyType && LEGS_AMOUNT[strategyType]) || count(0);
  }
}
