import { OrderTypeHelper } from '../../helpers/OrderTypeHelper';
import { SymbolHelper } from '../../helpers/SymbolHelper';
import { Duration, OrderMode, OrderType, OrderTypeNonSynthetic } from '../../model/enums';
import type { UpdateFieldMapVariation } from '../../model/rows';
import {
  getAmountPaths,
  prefixPropNameWithCurrentLevel,
  renderAllowedPriceAndPriceType,
  renderPriceAndPriceType,
} from './paths';

const propName = 'orderType';
const orderMode = [OrderMode.Stock, OrderMode.Option] as const;
const { Limit, LimitOnOpen, LimitOnClose, Stop, StopLimit, TrailStop, TrailStopLimit } = OrderType;

const USABLE = {
  propName,
  orderMode,
  isStateFieldExist: true,
  isStatusNotModifiable: false,
  isOrderTypeAllowed: true,
} as const;

const DURATION = {
  propName,
  isStateFieldExist: true,
  isCurrentSymbolExist: true,
  isOrderTypeAllowed: true,
  isStatusNotModifiable: false,
} as const;

export const OrderTypeUpdateFieldMapVariations: readonly UpdateFieldMapVariation[] = [
  {
    case: 'when order type is updated, also update quantity and dollar fields',
    decl: { propName, orderMode },
    renderFn: () => ['quantityMode', 'dollarValue', 'quantity', 'duration'],
  },
  {
    case: 'create stock order conditional variation for price and stopPrice / TrailStop priceType',
    decl: { ...USABLE, orderType: [Stop, TrailStop] },
    renderFn: (_, context) => renderPriceAndPriceType(context, ['stopPrice']),
  },
  {
    case: 'update stopPrice if all legs are removed on orderType change for Stop and TrailStop order types',
    decl: {
      propName,
      orderMode,
      allLegsIsRemoved: true,
      isStateFieldExist: true,
      orderType: [Stop, TrailStop],
    },
    renderFn: (_, context) => renderPriceAndPriceType(context, ['stopPrice']),
  },
  {
    case: 'stock order orderType allowed for rebuild for nested fields',
    decl: { path: propName, orderMode, allLegsIsRemoved: true, isStateFieldExist: true },
    renderFn: (_, { path }) => [path],
  },
  {
    case: 'create stock order conditional variation for price and StopLimit / TrailStopLimit priceType',
    decl: { ...USABLE, orderType: [StopLimit, TrailStopLimit] },
    renderFn: (_, context) => renderAllowedPriceAndPriceType(context, ['stopPrice', 'limitPrice']),
  },
  {
    case: 'create stock order conditional variation for price and limitPrice priceType',
    decl: { ...USABLE, orderType: [Limit, LimitOnOpen, LimitOnClose] },
    renderFn: (_, context) => renderAllowedPriceAndPriceType(context, ['limitPrice']),
  },
  {
    case: 'limitPrice / limitPriceType in profit leg, for orderType changed but readOnly',
    decl: { propName, orderMode, isStateFieldReadOnly: true, levelId: 'profit' },
    renderFn: (_, context) => renderPriceAndPriceType(context, ['limitPrice']),
  },
  {
    case: 'limitPrice / limitPriceType modify in main order, for orderType changed but readOnly, and invalid',
    decl: {
      propName,
      orderMode,
      isStateFieldReadOnly: true,
      modifyData: [Limit, LimitOnOpen, LimitOnClose, StopLimit, TrailStopLimit],
      isMainOrder: true,
    },
    renderFn: (_, context) =>
      OrderTypeHelper.isOrderTypeValue(context.data)
        ? undefined
        : renderPriceAndPriceType(context, ['limitPrice']),
  },
  {
    case: 'stock order conditional variation for duration update on order type change',
    decl: { ...DURATION, orderMode: OrderMode.Stock },
    renderFn: (_, context) => [prefixPropNameWithCurrentLevel(context, 'duration')],
  },
  {
    case: 'option order conditional variation for duration update on order type change',
    decl: { ...DURATION, orderMode: OrderMode.Option },
    renderFn: (_, context) =>
      context.levelChangesData.duration === Duration.GoodTillExtendedDay
        ? undefined
        : [prefixPropNameWithCurrentLevel(context, 'duration')],
  },
  {
    case: 'Strategy order conditional variation for limitPrice and limitPriceType update on order type change',
    decl: { propName, override: true, orderType: Limit, orderMode: OrderMode.Strategy },
    renderFn: () => ['limitPrice', 'limitPriceType'],
  },
  {
    case: 'update limitPrice and limitPriceType fields, when orderType is changed from Loo/Loc to invalid value',
    decl: { propName },
    renderFn: (_, { currentContext, orderType }) =>
      OrderTypeHelper.isLooLocOrder(currentContext.getPrevStateData().orderType) &&
      !OrderTypeHelper.isOrderTypeValue(orderType)
        ? ['limitPrice', 'limitPriceType']
        : undefined,
  },
  {
    case: 'update specific rules based on order type changes for fractional orders',
    decl: {
      propName,
      orderMode: OrderMode.Stock,
      orderType: Object.values(OrderTypeNonSynthetic),
      isBracketOrder: false,
    },
    renderFn: (_, context) => {
      const { symbol, duration } = context.mainOrderStateData;
      return SymbolHelper.isFractionalSharesEligibleSecurity(symbol) && duration === Duration.Day
        ? ['route', 'subRoute', 'quantityMode', ...getAmountPaths(context)]
        : undefined;
    },
  },
];
