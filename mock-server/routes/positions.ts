import { paged, sorted } from '../server/paging.ts';
import { ok, Refusal } from '../server/reply.ts';
import type { ClientRequest } from '../server/request.ts';
import { clientRoutes } from '../server/router.ts';
import { toCad } from '../world/money.ts';
import { allocationOf, positionsOf, positionsTogether } from '../world/positions.ts';

type PositionReply = ReturnType<typeof positionsOf>[number];

const SORTING: Record<string, (position: PositionReply) => string | number> = {
  'security.symbol': ({ security }) => security.symbol,
  marketValue: ({ marketValue, currency }) => toCad(marketValue, currency),
  openPnl: ({ openPnl, currency }) => toCad(openPnl, currency),
  percentageOfPnl: ({ percentageOfPnl }) => percentageOfPnl,
};

const list = (request: ClientRequest, positions: PositionReply[]) =>
  ok(
    paged(request, sorted(positions, request.query.get('sort-by') || '+security.symbol', SORTING)),
  );

/** The account that the query names, or all of one product. */
export function accountsAsked({ user, query }: ClientRequest) {
  const key = query.get('account-uuid');
  const product = query.get('account-product-type');
  if (key && !user.findAccount(key)) throw new Refusal(404, 'There is no such account.');
  return user.accounts.filter(
    (account) => (!key || account.key === key) && (!product || account.productType === product),
  );
}

export const positionRoutes = clientRoutes('/api/v1', {
  'GET /positions': (request) => {
    const underlying = request.query.get('underlying-security-uuid');
    const symbol = underlying && request.world.market.byUuid(underlying)?.symbol;
    const positions = positionsOf(accountsAsked(request)).filter(
      ({ securityUuid, security }) =>
        !underlying ||
        securityUuid === underlying ||
        security.option?.underlying.underlyingSymbol === symbol,
    );
    return list(request, positions);
  },
  'GET /positions/aggregation': (request) =>
    list(
      request,
      positionsTogether(request.user.accounts.filter(({ productType }) => productType === 'SD')),
    ),
  'GET /position-summary': (request) => {
    const data = positionsTogether(accountsAsked(request));
    return ok({ data, metadata: { totalCount: data.length, nextLink: null } });
  },
  'GET /position-asset-allocation': (request) => {
    const account = request.user.findAccount(request.query.get('account-uuid') ?? '');
    if (!account) throw new Refusal(404, 'There is no such account.');
    return ok({ assetAllocation: allocationOf(account) });
  },
});
