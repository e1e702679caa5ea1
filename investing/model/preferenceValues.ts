export const currencyCode = { CAD: 'CAD', USD: 'USD' } as const;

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
