import { type Calendar, type Day, daysBetween, weekdayBefore } from './calendar.ts';
import { id } from './ids.ts';
import { type Currency, round } from './money.ts';

export type Security = {
  uuid: string;
  symbol: string;
  name: string;
  market: string;
  currency: Currency;
  type: 'Stock' | 'MutualFund' | 'Option' | 'Bond';
  last: number;
  change: number;
  /** In millions, like the shares. */
  volume: number;
  shares: number;
  earningsPerShare?: number;
  yearlyDividend: number;
  assetGroup: 'CanadianEquity' | 'USEquity' | 'FixedIncome' | 'Other';
  /** Earlier closes, oldest first; the days between them lie on a straight line. */
  closes: [Day, number][];
};

type Row = [
  number,
  string,
  string,
  string,
  Currency,
  last: number,
  change: number,
  volume: number,
  shares: number,
  earningsPerShare: number | undefined,
  yearlyDividend: number,
  closes: [Day, number][],
];

const ASSET_GROUPS: Record<string, Security['assetGroup']> = { SVBD: 'FixedIncome' };

export type Market = {
  all: Security[];
  bySymbol: (symbol: string) => Security;
  /** The price at the end of a day, and the last one from the session's day on. */
  closeOn: (security: Security, day: Day) => number | undefined;
};

export function createMarket(calendar: Calendar): Market {
  const { back, yearsBack, session } = calendar;
  const table: Row[] = [
    [
      101,
      'MPLR',
      'Maplerow Rail',
      'TSX',
      'CAD',
      45,
      0.25,
      2.4,
      200,
      2.25,
      0.25,
      [
        ['2012-03-19', 40],
        ['2019-05-13', 37.5],
        ['2022-06-13', 42],
        [back(195), 37.5],
        [back(5), 40],
      ],
    ],
    [
      102,
      'KLVN',
      'Kelvane Energy',
      'TSX',
      'CAD',
      16,
      -0.29,
      0.4,
      50,
      1,
      0.06,
      [
        ['2012-03-19', 13],
        ['2018-06-18', 19],
        [back(195), 14.2],
      ],
    ],
    [
      103,
      'ZQRA',
      'Zaquora Software',
      'NASDAQ',
      'USD',
      72,
      0.4,
      9.1,
      500,
      2.4,
      0,
      [
        ['2012-03-19', 64],
        ['2019-05-13', 57.5],
        ['2022-06-13', 68],
        [back(45), 50],
      ],
    ],
    [
      104,
      'TRVA',
      'Travarel Devices',
      'NYSE',
      'USD',
      62,
      -1.06,
      5.2,
      300,
      3.1,
      0,
      [
        ['2012-03-19', 38],
        [back(380), 52],
      ],
    ],
    [
      105,
      'SVEQ',
      'Sorvest Equity Fund',
      'TSX',
      'CAD',
      20,
      0.07,
      0.2,
      40,
      undefined,
      0,
      [
        ['2021-02-02', 19],
        [yearsBack(1, '02-16'), 18],
        [back(14), 20],
      ],
    ],
    [
      106,
      'SVBD',
      'Sorvest Bond Fund',
      'TSX',
      'CAD',
      13.5,
      -0.03,
      0.1,
      40,
      undefined,
      0,
      [
        ['2021-02-02', 13.5],
        [yearsBack(1, '02-16'), 12.5],
      ],
    ],
    [
      107,
      'NRDW',
      'Nordwick Rail',
      'TSX',
      'CAD',
      50,
      0.5,
      0.9,
      80,
      2.5,
      0,
      [
        ['2019-05-13', 40],
        ['2022-06-13', 52.5],
      ],
    ],
    [
      108,
      'CNIX',
      'Canorra Index Fund',
      'TSX',
      'CAD',
      40,
      0.2,
      0.1,
      30,
      undefined,
      0.2,
      [
        ['2019-01-02', 25],
        [yearsBack(3, '02-01'), 28],
        [yearsBack(2, '09-15'), 34],
        [yearsBack(1, '09-15'), 38],
      ],
    ],
    [
      109,
      'SMTO',
      'Summitora Systems',
      'NASDAQ',
      'USD',
      60,
      1,
      1.8,
      90,
      1.5,
      0,
      [['2019-01-02', 30]],
    ],
    [110, 'LKMR', 'Lakemere Tools', 'NYSE', 'USD', 100, -2.12, 3.3, 60, 4, 0, [['2019-01-02', 80]]],
    [
      111,
      'DUST',
      'Dustrow Mining',
      'Pink Sheets',
      'USD',
      0.8,
      0,
      0.05,
      10,
      undefined,
      0,
      [['2019-01-02', 0.8]],
    ],
    [
      112,
      'NCSH',
      'Norcash Fund',
      'Mutual funds',
      'CAD',
      10,
      0,
      0,
      0,
      undefined,
      0,
      [['2012-01-02', 10]],
    ],
  ];

  const all = table.map(
    ([
      n,
      symbol,
      name,
      market,
      currency,
      last,
      change,
      volume,
      shares,
      earnings,
      dividend,
      closes,
    ]): Security => ({
      uuid: id(n),
      symbol,
      name,
      market,
      currency,
      type: symbol === 'NCSH' ? 'MutualFund' : 'Stock',
      last,
      change,
      volume,
      shares,
      earningsPerShare: earnings,
      yearlyDividend: dividend,
      assetGroup: ASSET_GROUPS[symbol] ?? (currency === 'CAD' ? 'CanadianEquity' : 'USEquity'),
      closes: [...closes, [weekdayBefore(session), round(last - change)], [session, last]],
    }),
  );
  const symbols = new Map(all.map((security) => [security.symbol, security]));

  return {
    all,
    bySymbol: (symbol) => {
      const security = symbols.get(symbol);
      if (!security) throw new Error(`There is no security ${symbol}`);
      return security;
    },
    closeOn: ({ closes, last }, day) => {
      const next = closes.findIndex(([until]) => until >= day);
      if (next === -1) return last;
      const after = closes[next];
      const before = closes[next - 1];
      if (after?.[0] === day) return after[1];
      if (!before || !after) return undefined;
      const share = daysBetween(before[0], day) / daysBetween(before[0], after[0]);
      return round(before[1] + (after[1] - before[1]) * share);
    },
  };
}
