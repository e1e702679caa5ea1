import { ok } from '../server/reply.ts';
import { clientRoutes } from '../server/router.ts';
import { opinionsOn } from '../world/opinions.ts';

export const marketResearchRoutes = clientRoutes('/api/v1/market-research', {
  'GET /bull-bear/sentiments': ({ query, world }) =>
    ok(opinionsOn(query.get('symbol') ?? '', world.calendar.start)),
});
