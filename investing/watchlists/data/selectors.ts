import type { RootState } from '../../store/rootState';

export const selectWatchlistSummaries = ({ watchlist }: RootState) => watchlist.watchlistSummaries;
export const selectSelectedWatchlist = ({ watchlist }: RootState) => watchlist.selectedWatchlist;
