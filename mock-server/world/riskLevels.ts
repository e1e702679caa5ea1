/** A managed portfolio of a level, in percent of its value, and how it has grown. */
type Row = {
  canadian: number;
  us: number;
  international: number;
  bonds: number;
  cash: number;
  factor: number;
};

/** From the lowest risk to the highest. */
const LEVELS = {
  Low: { canadian: 8, us: 7, international: 5, bonds: 75, cash: 5, factor: 0.4 },
  LowMedium: { canadian: 16, us: 14, international: 10, bonds: 56, cash: 4, factor: 0.7 },
  Medium: { canadian: 24, us: 21, international: 15, bonds: 37, cash: 3, factor: 1 },
  MediumHigh: { canadian: 30, us: 26, international: 19, bonds: 22, cash: 3, factor: 1.3 },
  High: { canadian: 38, us: 33, international: 24, bonds: 3, cash: 2, factor: 1.6 },
} satisfies Record<string, Row>;

export type RiskLevel = keyof typeof LEVELS;
export const RISK_LEVELS = Object.keys(LEVELS) as RiskLevel[];

/** What a portfolio of the middle level had earned on 1 January of each year. */
const GROWTH = [
  { year: 2020, total: 0 },
  { year: 2021, total: 0.08 },
  { year: 2022, total: 0.2 },
  { year: 2023, total: 0.1 },
  { year: 2024, total: 0.18 },
  { year: 2025, total: 0.25 },
];
const NEWEST = GROWTH.length - 1;

const round = (fraction: number) => Math.round(fraction * 10_000) / 10_000;
const share = (id: string, percent: number) => ({ id, value: percent / 100 });

/** Shares and returns are fractions, as everywhere in this service. */
export function describePortfolio(level: RiskLevel, isResponsible: boolean) {
  const { canadian, us, international, bonds, cash, factor } = LEVELS[level];
  const growth = GROWTH.map(({ total }) => 1 + total * (factor - (isResponsible ? 0.1 : 0)));
  const between = (from: number, to: number) => (growth[to] ?? 1) / (growth[from] ?? 1);
  const over = (years: number) => between(NEWEST - years, NEWEST);
  return {
    portfolioPerformance: GROWTH.map(({ year }, index) => ({
      date: `${year}-01-01`,
      performance: round((growth[index] ?? 1) - 1),
    })),
    assetsAllocation: [
      share('1', cash),
      share('2', bonds),
      share('3', canadian),
      share('4', us),
      share('5', international),
    ],
    assetsClassAllocation: [
      { value: (bonds + cash) / 100 },
      { value: (canadian + us + international) / 100 },
    ],
    cumulativeReturns: [1, 3, 5].map((years) => ({ performance: round(over(years) - 1) })),
    annualReturns: GROWTH.slice(0, -1).map(({ year }, index) => ({
      period: String(year),
      performance: round(between(index, index + 1) - 1),
    })),
    totalReturns: [1, 3, 5].map((years) => ({
      performance: round(over(years) ** (1 / years) - 1),
    })),
    returnsDate: '2025-01-01',
  };
}
