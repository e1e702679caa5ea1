import type { ShellState } from '@tolvar/app';
import type { AccountsState } from '../accounts/store/slice';
import type { BalanceBannerSessionState } from '../balances/data/bannerSession';
import type { BalancesState } from '../balances/data/slice';
import type { EducationPersistState, EducationState } from '../education/slice';
import type { PortfolioState } from '../managed-portfolios/data/slice';
import type { MarketDataState } from '../market-data/slice';
import type { MarketEventsState } from '../market-events/slice';
import type { Preferences } from '../preferences/slice';
import type { PositionsSummaryState } from '../user/positionsSummary';
import type { StaggeredRolloutState } from '../user/staggeredRollout';
import type { TipRanksState } from '../user/tipRanks';
import type { UserRolesState } from '../user/userRoles';
import type { QuoteDetailsState } from '../watchlists/data/quoteDetails';
import type { WatchlistPersistState, WatchlistState } from '../watchlists/data/slices';

/** The central store as investing sees it. Type only: nothing that reads it pulls in a reducer. */
export type RootState = ShellState & {
  accounts: AccountsState;
  balanceBannerSession: BalanceBannerSessionState;
  balances: BalancesState;
  education: EducationState;
  educationPersist: EducationPersistState;
  marketData: MarketDataState;
  marketEvents: MarketEventsState;
  portfolio: PortfolioState;
  positionsSummary: PositionsSummaryState;
  preferencesPersist: Preferences;
  staggeredRollout: StaggeredRolloutState;
  tipRanks: TipRanksState;
  quoteDetails: QuoteDetailsState;
  userRoles: UserRolesState;
  watchlist: WatchlistState;
  watchlistPersist: WatchlistPersistState;
};
