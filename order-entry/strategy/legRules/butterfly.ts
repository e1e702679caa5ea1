import { OptionType } from '../../model/enums';
import { choice, chosenFromChain, following, MAX_QUANTITY, quantity } from './rules';

const { Call, Put } = OptionType;

export const StrategyButterflyFirstLegExpirationDefaultFieldRules = chosenFromChain;
export const StrategyButterflySecondLegExpirationDefaultFieldRules = choice({
  initialValue: null,
  ...following('Equal'),
});
export const StrategyButterflyThirdLegExpirationDefaultFieldRules =
  StrategyButterflySecondLegExpirationDefaultFieldRules;

export const StrategyButterflyFirstLegOptionTypeDefaultFieldRules = choice({
  initialValue: Put,
  options: [Call, Put],
});
export const StrategyButterflySecondLegOptionTypeDefaultFieldRules = choice({
  initialValue: Put,
  options: [Put],
  ...following('Equal'),
});
export const StrategyButterflyThirdLegOptionTypeDefaultFieldRules =
  StrategyButterflySecondLegOptionTypeDefaultFieldRules;

/** The body holds as many contracts as both wings together. */
export const StrategyButterflyFirstLegQuantityDefaultFieldRules = quantity({
  initialValue: 1,
  max: Math.floor(MAX_QUANTITY / 2),
});
export const StrategyButterflySecondLegQuantityDefaultFieldRules = quantity({
  initialValue: 2,
  max: MAX_QUANTITY - 1,
  ...following('Double'),
});
export const StrategyButterflyThirdLegQuantityDefaultFieldRules = quantity({
  initialValue: 1,
  max: Math.floor(MAX_QUANTITY / 2),
  ...following('Equal'),
});

export const StrategyButterflyFirstLegStrikeDefaultFieldRules = chosenFromChain;
export const StrategyButterflySecondLegStrikeDefaultFieldRules = chosenFromChain;
export const StrategyButterflyThirdLegStrikeDefaultFieldRules = chosenFromChain;
