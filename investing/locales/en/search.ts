export const search = {
  inputPlaceholder: 'Symbol or company',
  recentSearch: 'Recent',
  noRecentSearches: 'Your recent searches will show here.',
  noResults: 'No results for “{{query}}”.',
  noResultsWithLink: 'Not everything can be traded in the app. {{linkTitle}}',
  noResultsLink: 'See all investment products',
  noTrendingStock: 'No stocks to show right now.',
  resultFooter: 'Looking for something else? {{linkTitle}}',
  resultFooterLearnMore: 'Learn about our investment products',
  extendedHours: { preMarket: 'Pre-market {{price}}', postMarket: 'After hours {{price}}' },
};

export const trendingStocks = {
  tabs: {
    topGainers: 'Top gainers',
    mostActive: 'Most active',
    bestRated: 'Best rated',
    mostRated: 'Most rated',
  },
  error: 'We couldn’t load these stocks. Please try again later.',
};
