import { OptionType, StrategyLegType, StrategyTypes } from '../model/enums';
import type { StrategyLeg } from '../model/types';
import { StrategyDataStrike } from './StrategyDataStrike';

const MIN_LEGS_AMOUNT = 2;
const MAX_LEGS_AMOUNT = 4;
const MAX_STOCK_LEGS_AMOUNT = 1;
const DEFAULT_STRATEGY_TYPE = StrategyTypes.Custom;

type Legs = readonly StrategyLeg[];
type Field = 'action' | 'expiryDateTime' | 'optionType' | 'strikePrice';

const getLegsAmountOf = (legs: Legs, type: StrategyLegType) =>
  legs.filter(({ legType }) => legType === type).length;

const haveSame = (field: Field, ...legs: Legs) =>
  legs.every((leg) => leg[field] === legs[0]?.[field]);

const getStrikeDistance = (a: StrategyLeg, b: StrategyLeg) =>
  Math.abs(
    StrategyDataStrike.toStrikeNumber(a.strikePrice) -
      StrategyDataStrike.toStrikeNumber(b.strikePrice),
  );

const byOptionType = (
  { optionType }: StrategyLeg,
  call: StrategyTypes,
  put: StrategyTypes,
): StrategyTypes => (optionType === OptionType.Call ? call : put);

function defineTwoLegs([first, second]: Legs): StrategyTypes {
  if (!first || !second || first.quantity !== second.quantity) return DEFAULT_STRATEGY_TYPE;
  const isSameAction = haveSame('action', first, second);
  const isSameType = haveSame('optionType', first, second);
  const isSameExpiry = haveSame('expiryDateTime', first, second);
  const isSameStrike = haveSame('strikePrice', first, second);

  if (isSameAction && !isSameType && isSameExpiry)
    return isSameStrike ? StrategyTypes.Straddle : StrategyTypes.Strangle;
  if (isSameAction || !isSameType || (isSameExpiry && isSameStrike)) return DEFAULT_STRATEGY_TYPE;
  if (isSameStrike)
    return byOptionType(first, StrategyTypes.CalendarCall, StrategyTypes.CalendarPut);
  return isSameExpiry
    ? byOptionType(first, StrategyTypes.VerticalCall, StrategyTypes.VerticalPut)
    : byOptionType(first, StrategyTypes.DiagonalCall, StrategyTypes.DiagonalPut);
}

function defineThreeLegs([first, second, third]: Legs): StrategyTypes {
  if (!first || !second || !third) return DEFAULT_STRATEGY_TYPE;
  const isButterfly =
    haveSame('expiryDateTime', first, second, third) &&
    haveSame('optionType', first, second, third) &&
    new Set([first.strikePrice, second.strikePrice, third.strikePrice]).size === 3 &&
    !haveSame('action', first, second) &&
    haveSame('action', first, third) &&
    first.quantity === third.quantity &&
    (second.quantity ?? Number.NaN) / 2 === first.quantity;
  return isButterfly
    ? byOptionType(first, StrategyTypes.ButterflyCall, StrategyTypes.ButterflyPut)
    : DEFAULT_STRATEGY_TYPE;
}

/** Expects the wings outside: the first and last leg trade one way, the two between them the other. */
function defineFourLegs([first, second, third, fourth]: Legs): StrategyTypes {
  if (!first || !second || !third || !fourth) return DEFAULT_STRATEGY_TYPE;
  const legs = [first, second, third, fourth];
  const isSymmetric =
    haveSame('action', first, fourth) &&
    haveSame('action', second, third) &&
    haveSame('expiryDateTime', ...legs);
  if (!isSymmetric) return DEFAULT_STRATEGY_TYPE;

  const isEven = getStrikeDistance(first, second) === getStrikeDistance(third, fourth);
  if (haveSame('optionType', ...legs)) {
    return isEven
      ? byOptionType(first, StrategyTypes.CondorCall, StrategyTypes.CondorPut)
      : DEFAULT_STRATEGY_TYPE;
  }
  const hasTwoTypes =
    haveSame('optionType', first, second) && haveSame('optionType', third, fourth);
  if (!hasTwoTypes) return DEFAULT_STRATEGY_TYPE;

  const hasOneBody =
    haveSame('strikePrice', second, third) &&
    !haveSame('strikePrice', first, second) &&
    !haveSame('strikePrice', first, fourth);
  if (hasOneBody) return StrategyTypes.IronButterfly;
  return isEven ? StrategyTypes.IronCondor : DEFAULT_STRATEGY_TYPE;
}

/** Expects the shares first. */
function defineStockLegs(legs: Legs): StrategyTypes {
  const [stock, first, second] = legs;
  const optionLegs = getLegsAmountOf(legs, StrategyLegType.Option);
  if (!stock || !first) return DEFAULT_STRATEGY_TYPE;

  if (optionLegs === 2 && second) {
    const isCollar =
      haveSame('expiryDateTime', first, second) &&
      !haveSame('optionType', first, second) &&
      first.optionType === OptionType.Call;
    return isCollar ? StrategyTypes.Collar : DEFAULT_STRATEGY_TYPE;
  }
  if (optionLegs !== 1) return DEFAULT_STRATEGY_TYPE;

  const isSameAction = haveSame('action', stock, first);
  if (first.optionType === OptionType.Call && !isSameAction) return StrategyTypes.CoveredCall;
  if (first.optionType === OptionType.Put && isSameAction) return StrategyTypes.MarriedPut;
  return DEFAULT_STRATEGY_TYPE;
}

const DEFINER_BY_OPTION_LEGS = new Map([
  [2, defineTwoLegs],
  [3, defineThreeLegs],
  [4, defineFourLegs],
]);

/** Names the strategy that legs form, in the order in which they are given. */
export const StrategyTypeDefiner = {
  define(legs: Legs): StrategyTypes {
    const stockLegs = getLegsAmountOf(legs, StrategyLegType.Stock);
    if (
      stockLegs > MAX_STOCK_LEGS_AMOUNT ||
      legs.length < MIN_LEGS_AMOUNT ||
      legs.length > MAX_LEGS_AMOUNT
    )
      return DEFAULT_STRATEGY_TYPE;
    if (stockLegs > 0) return defineStockLegs(legs);
    const optionLegs = getLegsAmountOf(legs, StrategyLegType.Option);
    return DEFINER_BY_OPTION_LEGS.get(optionLegs)?.(legs) ?? DEFAULT_STRATEGY_TYPE;
  },
};
