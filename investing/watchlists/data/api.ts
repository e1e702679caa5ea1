import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../../model/endpoints';
import { watchlist, watchlistSummaries } from './replies';
import type { WatchlistBody } from './requests';

const { WATCHLISTS } = REST_ENDPOINTS;

const REQUIRED_WATCHLISTS_FIELDS = ['isQuotable', 'currency', 'description', 'securityType'];

/** All watchlists, or those that hold the given securities. */
export const getWatchlistsSummary = ({ securityUuids }: { securityUuids?: string[] } = {}) => {
  const params = { securityUuids: securityUuids?.join(',') };
  return read(apiClient.get<unknown>(WATCHLISTS, { params }), watchlistSummaries);
};

const pathOf = (id: string) => `${WATCHLISTS}/${encodeURIComponent(id)}`;
const withFields = { params: { fields: REQUIRED_WATCHLISTS_FIELDS } };

export const getWatchlist = ({ id }: { id: string }) =>
  read(apiClient.get<unknown>(pathOf(id), withFields), watchlist);

export const addWatchlist = (body: { watchlist: WatchlistBody }) =>
  read(apiClient.post<unknown>(WATCHLISTS, body.watchlist, withFields), watchlist);

export const updateWatchlist = ({ id, ...body }: { id: string; watchlist: WatchlistBody }) =>
  read(apiClient.put<unknown>(pathOf(id), body.watchlist, withFields), watchlist);

export const deleteWatchlist = (id: string) => apiClient.delete<unknown>(pathOf(id));

export const addWatchlistSymbol = ({
  id,
  security,
}: {
  id: string;
  security: { securityUuid: string };
}) => read(apiClient.post<unknown>(`${pathOf(id)}/security`, security, withFields), watchlist);

export const removeWatchlistSymbol = ({ id, securityUuid }: { id: string; securityUuid: string }) =>
  read(
    apiClient.delete<unknown>(`${pathOf(id)}/security/${encodeURIComponent(securityUuid)}`, {
      params: { fields: ['securityType'] },
    }),
    watchlist,
  );
