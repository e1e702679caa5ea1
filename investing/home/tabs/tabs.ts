import { onFirstUse } from '@tolvar/common-kit';
import type { AccountOption } from '@tolvar/common-kit/accounts';
import type { ComponentType, ReactElement } from 'react';
import type { PinnedTabsAreaKey } from '../../account-page/tabs';

type AccountTabProps = {
  account: AccountOption;
  accountProductType?: string;
  isTabFocused: boolean;
  /** Stands at the end of the tab. */
  Disclosure?: ReactElement;
};

const positions = onFirstUse(
  async () => (await import('../../home-tabs/positions/PositionsTab')).PositionsTab,
);

/**
 * The tabs of an account's page, one a line. A tab that has no line isn't shown.
 */
export const ACCOUNT_TABS: Partial<Record<PinnedTabsAreaKey, ComponentType<AccountTabProps>>> = {
  positions,
  holdings: positions,
  orders: onFirstUse(async () => (await import('../../home-tabs/orders/OrdersTab')).OrdersTab),
  watchlists: onFirstUse(
    async () => (await import('../../watchlists/tab/WatchlistsTab')).WatchlistsTab,
  ),
  events: onFirstUse(async () => (await import('../../home-tabs/events/EventsTab')).EventsTab),
  news: onFirstUse(async () => (await import('../../home-tabs/news/NewsTab')).NewsTab),
};
