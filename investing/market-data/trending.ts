export const trendingStocksType = {
  mostRated: 'most-rated',
  bestRated: 'best-rated',
  worthRated: 'worst-rated',
} as const;

export const trendingSymbolsType = {
  mostActive: 'most-active',
  topGainers: 'top-gainers',
} as const;

type ValueOf<Table> = Table[keyof Table];
export type TrendingStocksType = ValueOf<typeof trendingStocksType>;
export type TrendingSymbolsType = ValueOf<typeof trendingSymbolsType>;

/** Rated by the vendor of analyses, so only for those who have accepted its terms. */
export const isTrendingStockSelected = (value: unknown): value is TrendingStocksType =>
  (Object.values(trendingStocksType) as unknown[]).includes(value);

export const isTrendingSymbolSelected = (value: unknown): value is TrendingSymbolsType =>
  (Object.values(trendingSymbolsType) as unknown[]).includes(value);
