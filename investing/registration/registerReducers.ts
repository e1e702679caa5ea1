import { ReduxManager } from '@tolvar/app';
import { moveMoney, moveMoneyPersist } from '@tolvar/move-money';
import accounts from '../accounts/store/slice';
import { balanceBannerSession } from '../balances/data/bannerSession';
import balances from '../balances/data/slice';
import education, { educationPersist } from '../education/slice';
import { portfolio } from '../managed-portfolios/data/slice';
import { marketData } from '../market-data/slice';
import { marketEvents } from '../market-events/slice';
import preferencesPersist from '../preferences/slice';
import { positionsSummary } from '../user/positionsSummary';
import { staggeredRollout } from '../user/staggeredRollout';
import { tipRanks } from '../user/tipRanks';
import { userRoles } from '../user/userRoles';
import { quoteDetails } from '../watchlists/data/quoteDetails';
import { watchlist, watchlistPersist } from '../watchlists/data/slices';
import { watchlistsMiddleware } from './watchlistsMiddleware';

/** What earlier versions of the app left in the stored state, by the version that drops it. */
export const migrations = { 0: without('oaaPersist', 'form'), 1: without('withdrawPersist') };

function without(...names: string[]) {
  return <Document extends object | undefined>(document: Document) => {
    const rest = Object.assign({}, document);
    for (const name of names) Reflect.deleteProperty(rest, name);
    return rest;
  };
}

export function registerReducers() {
  ReduxManager.addReducers({
    balanceBannerSession,
    userRoles,
    watchlist,
    watchlistPersist,
    accounts,
    preferencesPersist,
    education,
    educationPersist,
    balances,
    portfolio,
    positionsSummary,
    marketData,
    tipRanks,
    quoteDetails,
    marketEvents,
    staggeredRollout,
    moveMoney,
    moveMoneyPersist,
  });
  ReduxManager.addPersistConfig({
    whitelist: [
      'watchlistPersist',
      'preferencesPersist',
      'moveMoneyPersist',
      'educationPersist',
      'welcome',
    ],
    version: 1,
    migrations,
  });
  ReduxManager.addMiddlewares([watchlistsMiddleware]);
}
