import { getWatchlist, getWatchlistsSummary } from './api';
import { watchlists } from './requests';

export const fetchWatchlistsSummariesThunk = watchlists.summaries.carryOut(() =>
  getWatchlistsSummary(),
);
/** What it loads becomes the selected watchlist. */
export const fetchSelectedWatchlistThunk = watchlists.details.carryOut(getWatchlist);
