import { FieldBuilder } from '../../fields/FieldBuilder';
import { RoutingFieldBuilder } from '../../fields/RoutingFieldBuilder';
import { QuantityModeHelper } from '../../helpers/QuantityModeHelper';
import { OrderMode, Route, SubRoute } from '../../model/enums';
import type { FieldMiddlewareVariation, MiddlewareContext } from '../../model/rows';
import type { OrderEntryFieldRule } from '../../model/types';
import { OERouteValidator } from '../../validators/OERouteValidator';

type BuildForSymbol = (symbol: MiddlewareContext['currentSymbol']) => OrderEntryFieldRule;

const PLAIN_STOCK = { orderMode: OrderMode.Stock, isModify: false, isBracketOrder: false } as const;
const OTHER_ORDER = { isModify: false, isBracketOrder: true, isMainOrder: true } as const;

/** Parts of shares are not traded on a market, so that there is no route to choose. */
const buildRouteRule =
  (auto: string, buildForSymbol: BuildForSymbol): FieldMiddlewareVariation['renderFn'] =>
  (rule, { mainOrderStateData, currentSymbol }) => {
    if (
      QuantityModeHelper.isFractional(mainOrderStateData) &&
      !mainOrderStateData.specialInstructions
    ) {
      return FieldBuilder.buildEnumFieldRules(OERouteValidator, [auto], {
        required: true,
        readOnly: true,
      });
    }
    return rule ? undefined : buildForSymbol(currentSymbol);
  };

const buildRoute: BuildForSymbol = (symbol) => RoutingFieldBuilder.buildRouteFieldRules(symbol);
const buildSubRoute: BuildForSymbol = (symbol) =>
  RoutingFieldBuilder.buildSubRouteFieldRules(symbol);

export const RouteFieldMiddlewareVariations: readonly FieldMiddlewareVariation[] = [
  {
    case: 'build route filed rules for fractional orders',
    decl: { propName: 'route', ...PLAIN_STOCK },
    renderFn: buildRouteRule(Route.AUTO, buildRoute),
  },
  {
    case: 'build subroute filed rules for fractional orders',
    decl: { propName: 'subRoute', ...PLAIN_STOCK },
    renderFn: buildRouteRule(SubRoute.AUTO, buildSubRoute),
  },
  {
    case: 'give an order with exit legs the routes of its security',
    decl: { propName: 'route', ...OTHER_ORDER },
    renderFn: (_, { currentSymbol }) => buildRoute(currentSymbol),
  },
  {
    case: 'give an order with exit legs the sub-routes of its security',
    decl: { propName: 'subRoute', ...OTHER_ORDER },
    renderFn: (_, { currentSymbol }) => buildSubRoute(currentSymbol),
  },
];
