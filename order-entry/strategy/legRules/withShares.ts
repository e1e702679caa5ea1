import { OptionType } from '../../model/enums';
import { chosenFromEmptyList, fixedOptionType, following, MAX_QUANTITY, quantity } from './rules';

/** Options cover whole lots of a hundred shares. */
export const StrategyCoveredCallStockLegQuantityDefaultFieldRules = quantity({
  initialValue: 100,
  min: 100,
  max: MAX_QUANTITY - 99,
});
export const StrategyCoveredCallOptionLegQuantityDefaultFieldRules = quantity({
  initialValue: 1,
  ...following('Divide_One_Hundred'),
});
export const StrategyCoveredCallLegExpirationDefaultFieldRules = chosenFromEmptyList;
export const StrategyCoveredCallLegStrikeDefaultFieldRules = chosenFromEmptyList;
export const StrategyCoveredCallLegTypeDefaultFieldRules = fixedOptionType(OptionType.Call);

export const StrategyMarriedPutLegStrikeDefaultFieldRules = chosenFromEmptyList;
export const StrategyMarriedPutLegTypeDefaultFieldRules = fixedOptionType(OptionType.Put);

export const StrategyCollarOptionFirstLegStrikeDefaultFieldRule = chosenFromEmptyList;
export const StrategyCollarOptionSecondLegStrikeDefaultFieldRule = chosenFromEmptyList;
