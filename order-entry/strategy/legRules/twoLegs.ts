import { chosenFromChain, notPreselected } from './rules';

export const StrategyVerticalFirstLegStrikeDefaultFieldRules = chosenFromChain;
export const StrategyVerticalSecondLegStrikeDefaultFieldRules = chosenFromChain;

export const StrategyDiagonalFirstLegStrikeDefaultFieldRules = chosenFromChain;
export const StrategyDiagonalSecondLegStrikeDefaultFieldRules = chosenFromChain;

export const StrategyStrangleFirstLegStrikeFieldRule = notPreselected;
export const StrategyStrangleSecondLegStrikeFieldRule = notPreselected;
