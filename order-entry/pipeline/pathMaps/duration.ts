import { OrderTypeHelper } from '../../helpers/OrderTypeHelper';
import { SymbolHelper } from '../../helpers/SymbolHelper';
import { ValueHelper } from '../../helpers/ValueHelper';
import { OrderMode, OrderType } from '../../model/enums';
import type { PathMapContext, UpdateFieldMapVariation } from '../../model/rows';
import {
  getAmountPaths,
  isAllowedToAddGoodTillDate,
  prefixPropNameWithCurrentLevel,
} from './paths';

const propName = 'duration';
const SINGLE_ORDER = [OrderMode.Option, OrderMode.Stock] as const;
const ON_AUCTION = [OrderType.LimitOnOpen, OrderType.LimitOnClose] as const;

const isDurationOffered = ({ currentContext, mainOrderStateData }: PathMapContext) =>
  !!currentContext.getStateFields().duration?.options?.includes(mainOrderStateData.duration);

export const DurationUpdateFieldMapVariations: readonly UpdateFieldMapVariation[] = [
  {
    case: 'updating duration and goodTillDate for stock and options if GTD is allowed',
    decl: { propName: ['duration', 'goodTillDate'], orderMode: SINGLE_ORDER, init: true },
    renderFn: (_, context) =>
      isAllowedToAddGoodTillDate(context)
        ? [prefixPropNameWithCurrentLevel(context, 'goodTillDate')]
        : undefined,
  },
  {
    case: 'update duration rules if order type is changed to LOO or LOC',
    decl: { propName, orderMode: [OrderMode.Option, OrderMode.Strategy], override: true },
    renderFn: (_, context) =>
      OrderTypeHelper.isLooLocOrder(context.levelChangesData.orderType)
        ? [prefixPropNameWithCurrentLevel(context, propName)]
        : undefined,
  },
  {
    case: 'update duration rules for LOO and LOC order types',
    decl: { propName, orderMode: SINGLE_ORDER, orderType: ON_AUCTION },
    renderFn: (_, { path }) => [path],
  },
  {
    case: 'update duration rules Strategy create',
    decl: { propName, orderMode: OrderMode.Strategy, isModify: false },
    renderFn: (_, { path }) => [path],
  },
  {
    case: 'update duration rules Strategy modify',
    decl: { propName, orderMode: OrderMode.Strategy, isModify: true },
    renderFn: (_, { path, mainOrderModifyData, mainOrderStateData }) =>
      ValueHelper.isIdenticalValue(mainOrderModifyData?.status, mainOrderStateData.status)
        ? [path]
        : undefined,
  },
  {
    case: 'update specific rules based on duration changes for fractional orders',
    decl: { propName, orderMode: OrderMode.Stock, orderType: OrderType.Market, isPartial: false },
    renderFn: (_, context) =>
      SymbolHelper.isFractionalSharesEligibleSecurity(context.mainOrderStateData.symbol) &&
      isDurationOffered(context)
        ? ['route', 'subRoute', ...getAmountPaths(context)]
        : undefined,
  },
  {
    case: 'update specific rules based on duration changes for fractional partial orders',
    decl: {
      propName,
      orderMode: OrderMode.Stock,
      orderType: OrderType.Market,
      isPartial: true,
      isModify: true,
    },
    renderFn: (_, context) => (isDurationOffered(context) ? ['openQuantity'] : undefined),
  },
];
