import { Action, OptionType } from '../../model/enums';
import { anyAction, choice, chosenFromEmptyList, notPreselected, quantity } from './rules';

export const StrategyCustomLegActionStockFieldRule = anyAction(Action.Buy);
export const StrategyCustomLegActionOptionFieldRule = anyAction(Action.Buy);
export const StrategyCustomLegExpirationFieldRule = chosenFromEmptyList;
export const StrategyCustomLegOptionTypeFieldRule = choice({
  initialValue: OptionType.Call,
  options: Object.values(OptionType),
});
export const StrategyCustomLegQuantityFieldRule = quantity({ initialValue: 0 });
export const StrategyCustomLegStrikeFieldRule = notPreselected;
