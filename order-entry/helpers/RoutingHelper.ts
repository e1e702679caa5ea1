import { Route, SubRoute } from '../model/enums';
import type { OrderEntrySymbol } from '../model/types';
import { SymbolHelper } from './SymbolHelper';

type MaybeSymbol = OrderEntrySymbol | null | undefined;

const unite = (...lists: readonly (readonly string[] | null | undefined)[]) => [
  ...new Set(lists.flatMap((list) => list ?? [])),
];

const getRouteValues = (symbol: MaybeSymbol): Route[] => unite([Route.AUTO], symbol?.routes);
const getSubRouteValues = (symbol: MaybeSymbol): SubRoute[] =>
  unite([SubRoute.AUTO], symbol?.subRoutes);
const isTradable = (symbol: MaybeSymbol) => !!symbol && !SymbolHelper.isIndex(symbol);

export const RoutingHelper = {
  getRouteValues,
  getSubRouteValues,
  getModifyRouteValues: (symbol: MaybeSymbol, route: Route) =>
    unite(getRouteValues(symbol), [route]),
  getModifySubRouteValues: (symbol: MaybeSymbol, subRoute: SubRoute) =>
    unite(getSubRouteValues(symbol), [subRoute]),
  isRouteAllowed: isTradable,
  isSubRouteAllowed: isTradable,
};
