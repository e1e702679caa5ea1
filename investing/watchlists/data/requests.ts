import { defineRequest } from '../../store/defineRequest';

export type WatchlistRecord = { id: string; name: string; [field: string]: unknown };

type OfOne = { id: string };
type Change = { watchlist: object };
type Symbols = { watchlistIds: string[]; securityUuid: string };

export const watchlists = {
  summaries: defineRequest<WatchlistRecord[]>('watchlist/summaries'),
  details: defineRequest<WatchlistRecord, OfOne>('watchlist/getDetails'),
  refresh: defineRequest<WatchlistRecord, OfOne>('watchlist/refreshDetails'),
  update: defineRequest<WatchlistRecord, OfOne & Change>('watchlist/updateWatchlistDetails'),
  add: defineRequest<WatchlistRecord, Change>('watchlist/add'),
  remove: defineRequest<void, string>('watchlist/delete'),
  addSymbol: defineRequest<WatchlistRecord[], Symbols>('watchlist/addWatchlistSymbol'),
  removeSymbol: defineRequest<WatchlistRecord[], Symbols>('watchlist/removeWatchlistSymbol'),
};
