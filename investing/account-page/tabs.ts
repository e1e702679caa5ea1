/** The tabs below an account's balances, though no account has all of them. */
export const PinnedTabsAreaKey = {
  Positions: 'positions',
  Holdings: 'holdings',
  Orders: 'orders',
  Watchlists: 'watchlists',
  Events: 'events',
  News: 'news',
} as const;

export type PinnedTabsAreaKey = (typeof PinnedTabsAreaKey)[keyof typeof PinnedTabsAreaKey];

export type TabRoute = { key: PinnedTabsAreaKey; title: string };
