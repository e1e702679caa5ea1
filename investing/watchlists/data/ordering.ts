import { LOCALES, t } from '../../locales/keys';
import { watchlistSymbolsOrder } from './records';
import type { WatchlistBody } from './requests';

type Entry = { symbol: string; securityUuid: string; sortOrder?: number };

// By character codes, as the service does.
const bySymbol = (a: Entry, b: Entry) => (a.symbol < b.symbol ? -1 : a.symbol > b.symbol ? 1 : 0);

/** In the client's own order what is new comes first. */
export function sortWatchlistSymbols<Security extends Entry>(
  previous: readonly Entry[],
  next: readonly Security[],
  sorting: string,
) {
  const known = new Set(previous.map(({ symbol }) => symbol));
  const sort = () => {
    if (sorting === watchlistSymbolsOrder.az) return next.toSorted(bySymbol);
    if (sorting === watchlistSymbolsOrder.za) return next.toSorted((a, b) => bySymbol(b, a));
    return [
      ...next.filter(({ symbol }) => !known.has(symbol)),
      ...next.filter(({ symbol }) => known.has(symbol)),
    ];
  };
  return sort().map((security, sortOrder) => ({ ...security, sortOrder }));
}

export const watchlistSymbolsToDTO = (securities: readonly Entry[]) =>
  securities.map(({ securityUuid, sortOrder = 0 }) => ({ securityUuid, sortOrder }));

type Model = { id?: string; name: string; defaultSorting: string; securities: readonly Entry[] };

/** As the service takes it. */
export const modelToDTO = ({ id: _, securities, ...model }: Model): WatchlistBody => ({
  ...model,
  securities: watchlistSymbolsToDTO(securities),
});

/** The next free one of the names that are counted up. */
export function getDefaultWatchlistName(names: readonly string[]) {
  const { defaultName } = LOCALES.screens.watchlist.wizzard.manual;
  const prefix = t(defaultName, { index: '' });
  const numbers = names
    .filter((name) => name.startsWith(prefix))
    .map((name) => Number.parseInt(name.slice(prefix.length), 10) || 0);
  return t(defaultName, { index: Math.max(0, ...numbers) + 1 });
}
