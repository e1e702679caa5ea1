import { REST_ENDPOINTS } from '../../model/endpoints';
import type { WatchlistDTO, WatchlistSummaryDTO } from './replies';

export const watchlistSymbolsOrder = { custom: 'custom', az: '+symbol', za: '-symbol' } as const;
export const watchlistType = { private: 'private', public: 'public' } as const;

export const isSecurityInWatchlist = (securityUuid: string, securities: readonly string[]) =>
  securities.includes(securityUuid);

/** Takes the security out if the watchlist holds it, and puts it at the end if not. */
export const updateWatchlistSecurity = (
  securityUuid: string,
  summary: WatchlistSummaryDTO,
): WatchlistSummaryDTO => ({
  ...summary,
  securities: isSecurityInWatchlist(securityUuid, summary.securities)
    ? summary.securities.filter((uuid) => uuid !== securityUuid)
    : [...summary.securities, securityUuid],
});

export const convertToWatchlistSummaryDTO = ({
  id,
  name,
  type,
  securities,
}: WatchlistDTO): WatchlistSummaryDTO => ({
  id,
  name,
  type,
  securities: securities.map(({ securityUuid }) => securityUuid),
  url: `${REST_ENDPOINTS.WATCHLISTS}/${id}`,
  numberOfSecurities: securities.length,
});

type Named = {
  symbol?: string | null;
  option?: {
    displayName?: string | null;
    underlying?: { underlyingSymbol?: string | null } | null;
  } | null;
};

export const getSecurityName = (security?: Named | null) =>
  security?.option?.displayName?.split(' ')[0] ||
  security?.option?.underlying?.underlyingSymbol ||
  security?.symbol ||
  '--';
