import { defineRequest } from '../../store/defineRequest';
import type { WatchlistDTO, WatchlistSummaryDTO } from './replies';

type OfOne = { id: string };
type Change = { watchlist: object };
type Symbols = { watchlistIds: string[]; securityUuid: string };

export const watchlists = {
  summaries: defineRequest<WatchlistSummaryDTO[]>('watchlist/summaries'),
  details: defineRequest<WatchlistDTO, OfOne>('watchlist/getDetails'),
  refresh: defineRequest<WatchlistDTO, OfOne>('watchlist/refreshDetails'),
  update: defineRequest<WatchlistDTO, OfOne & Change>('watchlist/updateWatchlistDetails'),
  add: defineRequest<WatchlistDTO, Change>('watchlist/add'),
  remove: defineRequest<void, string>('watchlist/delete'),
  addSymbol: defineRequest<WatchlistDTO[], Symbols>('watchlist/addWatchlistSymbol'),
  removeSymbol: defineRequest<WatchlistDTO[], Symbols>('watchlist/removeWatchlistSymbol'),
};
