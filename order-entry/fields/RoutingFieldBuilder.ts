import { RoutingHelper } from '../helpers/RoutingHelper';
import { SymbolHelper } from '../helpers/SymbolHelper';
import { Route, SubRoute } from '../model/enums';
import type {
  OrderEntryData,
  OrderEntryFieldRule,
  OrderEntryFields,
  OrderEntrySymbol,
} from '../model/types';
import { OERouteValidator } from '../validators/OERouteValidator';
import { FieldBuilder } from './FieldBuilder';

type MaybeSymbol = OrderEntrySymbol | null | undefined;

const buildRules = (
  options: readonly string[],
  readOnly: boolean,
  initialValue?: string,
): OrderEntryFieldRule =>
  FieldBuilder.buildEnumFieldRules(OERouteValidator, options, {
    required: true,
    readOnly,
    ...(initialValue !== undefined && { initialValue }),
  });

const isListedOn = (symbol: MaybeSymbol, isMarket: (symbol: OrderEntrySymbol) => boolean) =>
  !!symbol &&
  SymbolHelper.isValidListingMarket(symbol) &&
  (SymbolHelper.isIndex(symbol) || isMarket(symbol));

const buildModifyRouteFieldRules = (symbol: MaybeSymbol, initialValue: Route) =>
  buildRules(RoutingHelper.getModifyRouteValues(symbol, initialValue), true, initialValue);

const buildModifySubRouteFieldRules = (symbol: MaybeSymbol, initialValue: SubRoute) =>
  buildRules(RoutingHelper.getModifySubRouteValues(symbol, initialValue), true, initialValue);

export const RoutingFieldBuilder = {
  buildModifyRouteFieldRules,
  buildModifySubRouteFieldRules,

  buildModifyRoutingRules: (
    symbol: MaybeSymbol,
    { route, subRoute }: OrderEntryData,
  ): OrderEntryFields => ({
    route: buildModifyRouteFieldRules(symbol, route ?? Route.AUTO),
    subRoute: buildModifySubRouteFieldRules(symbol, subRoute ?? SubRoute.AUTO),
  }),

  buildRouteFieldRules: (symbol: MaybeSymbol, initialValue?: Route) =>
    buildRules(
      RoutingHelper.getRouteValues(symbol),
      isListedOn(symbol, SymbolHelper.isCanadianMarket),
      initialValue,
    ),

  buildSubRouteFieldRules: (symbol: MaybeSymbol, initialValue?: SubRoute) =>
    buildRules(
      RoutingHelper.getSubRouteValues(symbol),
      isListedOn(symbol, SymbolHelper.isUSMarket),
      initialValue,
    ),
};
