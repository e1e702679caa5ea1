import { CURRENCY_MODE, type CurrencyMode } from '@tolvar/common-kit/money';

export const currencyCode = { CAD: 'CAD', USD: 'USD' } as const;

export type CurrencyModeOption = {
  key: CurrencyMode;
  /** What the menu's title is translated from. */
  titleArgs: [key: string, values: { currency: string }];
};

const combinedIn = (currency: string): CurrencyModeOption['titleArgs'] => [
  'investing:screens.balances.combinedCurrency',
  { currency },
];
const onlyIn = (currency: string): CurrencyModeOption['titleArgs'] => [
  'investing:screens.balances.onlyCurrency',
  { currency },
];

const COMBINED_IN_CAD = { key: CURRENCY_MODE.CAD_COMBINED, titleArgs: combinedIn('CAD') };

export const DEFAULT_CURRENCY_MODE_OPTIONS: [CurrencyModeOption, ...CurrencyModeOption[]] = [
  COMBINED_IN_CAD,
  { key: CURRENCY_MODE.USD_COMBINED, titleArgs: combinedIn('USD') },
  { key: CURRENCY_MODE.CAD, titleArgs: onlyIn('CAD') },
  { key: CURRENCY_MODE.USD, titleArgs: onlyIn('USD') },
];

const MANAGED_CURRENCY_MODE_OPTIONS = [COMBINED_IN_CAD];

/** The first one is the view's default. Managed portfolios are shown in Canadian dollars alone. */
export const getCurrencyModes = (productType?: string) =>
  productType === 'SORV' ? MANAGED_CURRENCY_MODE_OPTIONS : DEFAULT_CURRENCY_MODE_OPTIONS;

export const positionsSorting = {
  SymbolAZ: '+security.symbol',
  SymbolZA: '-security.symbol',
  MarketValueHL: '-marketValue',
  MarketValueLH: '+marketValue',
  OpenPnLHL: '-openPnl',
  OpenPnLLH: '+openPnl',
  OpenPnLHLPercentage: '-percentageOfPnl',
  OpenPnLLHPercentage: '+percentageOfPnl',
} as const;

export const ordersSorting = {
  LatestToOldest: '-createdDateTime',
  OldestToLatest: '+createdDateTime',
  SymbolAZ: '+security.symbol',
  SymbolZA: '-security.symbol',
  OrderAction: '+action',
  OrderStatus: '+status',
} as const;

export const filtersNames = {
  allNews: 'allNews',
  bySymbol: 'bySymbol',
  byPositions: 'byPositions',
} as const;

export const filtersValues = {
  allNews: 'news_show_all',
  bySymbol: 'news_symbol',
  byPositions: 'news_positions',
} as const;

/** In the order of the news filter menu; the first one is the default. */
export const filters = [
  filtersNames.allNews,
  filtersNames.byPositions,
  filtersNames.bySymbol,
] as const;

export const securityType = {
  Stock: 'Stock',
  Option: 'Option',
  Bond: 'Bond',
  Right: 'Right',
  Gold: 'Gold',
  MutualFund: 'MutualFund',
  Index: 'Index',
  Currency: 'Currency',
} as const;

export const exchangeStatus = {
  Closed: 'Closed',
  Open: 'Open',
  PostMarket: 'Post-market',
  PreMarket: 'Pre-market',
} as const;

export const periodQuarter = { Q1: 'Q1', Q2: 'Q2', Q3: 'Q3', Q4: 'Q4' } as const;

export const earningsType = { Adj: 'Adj', GAAP: 'GAAP', FFO: 'FFO' } as const;
