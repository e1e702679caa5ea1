import { id } from './ids.ts';
import type { Market, Security } from './securities.ts';

type Sorting = 'custom' | '+symbol' | '-symbol';

export type Watchlist = {
  id: string;
  name: string;
  defaultSorting: Sorting;
  /** In the client's own order. */
  securities: Security[];
};

const FIRST = 301;

/** What a client follows. */
export class Watchlists {
  private made = 0;
  readonly all: Watchlist[] = [];

  constructor(market: Market, isEmpty: boolean) {
    if (isEmpty) return;
    const pick = (...symbols: string[]) => symbols.map(market.bySymbol);
    this.add({ name: 'Watchlist 1', defaultSorting: 'custom', securities: pick('ZQRA', 'TRVA') });
    this.add({
      name: 'Income',
      defaultSorting: '+symbol',
      securities: pick('CNIX', 'KLVN', 'MPLR'),
    });
  }

  find(key: string) {
    return this.all.find((watchlist) => watchlist.id === key);
  }

  add(watchlist: Omit<Watchlist, 'id'>): Watchlist {
    const added = { id: id(FIRST + this.made), ...watchlist };
    this.made += 1;
    this.all.push(added);
    return added;
  }

  remove(watchlist: Watchlist) {
    this.all.splice(this.all.indexOf(watchlist), 1);
  }

  isNameTaken(name: string, except?: Watchlist) {
    return this.all.some((watchlist) => watchlist !== except && watchlist.name === name);
  }
}
