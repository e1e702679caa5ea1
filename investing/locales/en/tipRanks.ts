const consensus = {
  StrongSell: 'Strong sell',
  ModerateSell: 'Moderate sell',
  Hold: 'Hold',
  ModerateBuy: 'Moderate buy',
  StrongBuy: 'Strong buy',
  'N/A': 'N/A',
};

const signal = {
  VeryNegative: 'Very negative',
  Negative: 'Negative',
  Neutral: 'Neutral',
  Positive: 'Positive',
  VeryPositive: 'Very positive',
  'N/A': 'N/A',
};

const mood = {
  VeryBearish: 'Very bearish',
  Bearish: 'Bearish',
  Neutral: 'Neutral',
  Bullish: 'Bullish',
  VeryBullish: 'Very bullish',
  Unknown: 'Unknown',
  'N/A': 'N/A',
};

/** Keys with a capital are values of the analysis vendor, letter for letter. */
export const tipRanks = {
  analysisExplanationLink: 'How to read this',
  dataNotAvailable: 'No data',
  companyInfo: {
    disabledToolTitle: 'Analyst rating',
    defaultRank: '24 analysts in the last 3 months rated this as a Buy / Hold / Sell',
    rating: '24 analysts in the last 3 months rated {{symbolName}} {{rating}}',
    averagePrice: 'Average price target {{averagePrice}}',
    underperform: 'Underperform',
    outperform: 'Outperform',
    ratingValues: consensus,
  },
  disclaimer: {
    title: 'About this content',
    text: 'The content of this window comes from TipRanks. Brimvel takes no responsibility for it and gives no advice through it.\n\nThis research was not prepared under Canadian disclosure requirements.',
    poweredBy: 'Powered by TipRanks',
  },
  sample: {
    title: 'Stock analysis',
    subTitle: 'Ratings, sentiment and trends from analysts, bloggers and investors.',
    enable: 'Turn on',
    alertText: 'Sample Data',
    card0: { title: 'Smart score', subTitle: 'How it may do', content: '10' },
    card1: { title: 'Analysts', subTitle: 'Price target', content: '--.--%' },
  },
  symbolAnalysis: { title: 'Analysis', buttonTitle: 'See analysis', symbol: 'Symbol' },
  analyst: {
    ratings: {
      title: 'Analyst ratings',
      subTitle: 'What analysts recommend',
      consensus,
      averagePrice: 'Average price target',
    },
    technicals: {
      title: 'Technicals',
      subTitle: 'What the price pattern says',
      average: signal,
      momentumChange: '12-month momentum',
    },
    newsSentiment: {
      title: 'News sentiment',
      subTitle: 'How the news sounds',
      consensus: mood,
      bullish: '{{percent}} bullish',
      bearish: '{{percent}} bearish',
    },
    bloggerOpinions: {
      title: 'Blogger opinions',
      subTitle: 'What financial bloggers think',
      consensus: mood,
      sentiment: '{{symbol}} {{percent}}',
      sectorAverage: 'Sector average {{percent}}',
    },
    fundActivity: {
      title: 'Hedge fund activity',
      subTitle: 'What hedge funds did',
      trend: { Decreased: 'Decreased', Increased: 'Increased', 'N/A': 'N/A' },
      lastQuoterShares: '{{value}} shares last quarter',
    },
    insiderActivity: {
      title: 'Insider activity',
      subTitle: 'What insiders did',
      trend: { SoldShares: 'Sold shares', BoughtShares: 'Bought shares', 'N/A': 'N/A' },
      changesInLastQuoter: '{{value}} last quarter',
      noData: 'No insider trades',
    },
    investors: {
      title: 'Investor sentiment',
      subTitle: 'What other investors do',
      sentiment: signal,
      lastSevenDay: 'Last 7 days',
      lastThirtyDay: 'Last 30 days',
    },
    fundamentals: {
      title: 'Fundamentals',
      subTitle: 'How the company does',
      assetGrowth: 'Asset growth',
    },
  },
};
