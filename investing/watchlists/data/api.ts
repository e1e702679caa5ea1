import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../../model/endpoints';
import { watchlist, watchlistSummaries } from './replies';

const { WATCHLISTS } = REST_ENDPOINTS;

const REQUIRED_WATCHLISTS_FIELDS = ['isQuotable', 'currency', 'description', 'securityType'];

/** All watchlists, or those that hold the given securities. */
export const getWatchlistsSummary = ({ securityUuids }: { securityUuids?: string[] } = {}) => {
  const params = { securityUuids: securityUuids?.join(',') };
  return read(apiClient.get<unknown>(WATCHLISTS, { params }), watchlistSummaries);
};

export const getWatchlist = ({ id }: { id: string }) => {
  const params = { fields: REQUIRED_WATCHLISTS_FIELDS };
  return read(
    apiClient.get<unknown>(`${WATCHLISTS}/${encodeURIComponent(id)}`, { params }),
    watchlist,
  );
};
