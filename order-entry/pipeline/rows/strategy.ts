import { StrategyOrderFieldBuilder } from '../../fields/StrategyOrderFieldBuilder';
import { OrderTypeHelper } from '../../helpers/OrderTypeHelper';
import { OrderMode } from '../../model/enums';
import type { FieldMiddlewareVariation, MiddlewareContext } from '../../model/rows';
import type { OrderEntryFieldRule } from '../../model/types';
import { rebuildOpenQuantityFieldRules } from '../../strategy/placedQuantityRules';
import { StrategyBuilder } from '../../strategy/StrategyBuilder';
import { StrategyOrderPriceFieldBuilder } from '../../strategy/StrategyOrderPriceFieldBuilder';
import { StrategyOrderTypeHelper } from '../../strategy/StrategyOrderTypeHelper';
import { getDefinedLegs } from '../../strategy/strategyLegs';
import { buildStrategyLegsRules } from '../../strategy/strategyLegsRule';

const isStrategyOrder = true;

function buildLegs(context: MiddlewareContext): OrderEntryFieldRule {
  const { currentContext, isModify, mainOrderStateData, status } = context;
  const { strategyType, legs } = mainOrderStateData;
  const builder = new StrategyBuilder(strategyType, currentContext.getOptionChain());
  if (isModify) {
    builder.IsModify = true;
    builder.InitModificationData = currentContext.getInitialModifyOrderData()?.legs ?? [];
  }
  return buildStrategyLegsRules(
    builder.buildStrategyFieldsRules(getDefinedLegs(legs), status),
    isModify,
  );
}

function buildPriceType(context: MiddlewareContext): OrderEntryFieldRule {
  const { orderType, isModify, isIncomingChangesExist, mainOrderModifyData } = context;
  if (!StrategyOrderTypeHelper.isAllowedPriceField(orderType, 'limitPriceType'))
    return StrategyOrderPriceFieldBuilder.buildPriceTypeRules(undefined);
  return StrategyOrderPriceFieldBuilder.buildPriceTypeRules(
    isModify && !isIncomingChangesExist
      ? mainOrderModifyData?.limitPriceType
      : OrderTypeHelper.getLimitPriceTypeInitialValue(context),
  );
}

const MARKET_FIELDS = ['strategyType', 'orderType', 'duration'] as const;

/** The rules of a new strategy order that follow from the market of its security. */
function buildMarketRule({
  currentSymbol,
  orderMode,
  currentContext,
  propName,
}: MiddlewareContext) {
  const source = { getCurrentContext: () => currentContext };
  return new StrategyOrderFieldBuilder(currentSymbol, orderMode, source).buildDefaultFields()[
    propName
  ];
}

export const StrategyFieldMiddlewareVariations: readonly FieldMiddlewareVariation[] = [
  {
    case: 'offer a new strategy order what its market takes',
    decl: { path: MARKET_FIELDS, isStrategyOrder, isModify: false },
    renderFn: (_, context) => buildMarketRule(context),
  },
  {
    case: 'build the rules of the legs of a strategy',
    decl: { propName: 'strategyLegs', isStrategyOrder, isValidStrategy: true },
    renderFn: (_, context) => buildLegs(context),
  },
  {
    case: 'build openQuantity field rules for Strategy orders',
    decl: { propName: 'openQuantity', isModify: true, orderMode: OrderMode.Strategy },
    renderFn: (_, { mainOrderStateData }) =>
      rebuildOpenQuantityFieldRules(mainOrderStateData.openQuantity),
  },
  {
    case: 'bound the net price of a strategy',
    decl: { propName: 'limitPrice', isStrategyOrder },
    renderFn: (_, { orderType }) =>
      StrategyOrderTypeHelper.isAllowedPriceField(orderType, 'limitPrice')
        ? StrategyOrderPriceFieldBuilder.buildPriceRules()
        : undefined,
  },
  {
    case: 'give the net price of a strategy as a plain price',
    decl: { propName: 'limitPriceType', isStrategyOrder },
    renderFn: (_, context) => buildPriceType(context),
  },
];
