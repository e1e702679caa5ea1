import { isAction, type Middleware } from '@reduxjs/toolkit';
import { reloadWidgets } from '@tolvar/platform/widgets';

const CHANGES = [
  'watchlist/updateWatchlistDetails',
  'watchlist/add',
  'watchlist/delete',
  'watchlist/addWatchlistSymbol',
  'watchlist/removeWatchlistSymbol',
].map((type) => `${type}/fulfilled`);

/** The phone's home screen shows watchlists too. */
export const watchlistsMiddleware: Middleware = () => (next) => (action) => {
  if (isAction(action) && CHANGES.includes(action.type)) reloadWidgets();
  return next(action);
};
