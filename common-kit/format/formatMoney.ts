import { countDecimals, truncateTo } from './decimals';
import { formatNumber, NO_NUMBER, type NumberOptions } from './formatNumber';

export type MoneyOptions = NumberOptions & {
  showCurrency?: boolean;
  /** The fewest and the most decimals. */
  minMantissa?: number;
  maxMantissa?: number;
  /** With `average`: cuts instead of rounding. */
  averageTrunc?: boolean;
};

type Amount = number | { amount?: number | null } | null | undefined;

const STEPS: [below: number, divisor: number, letter: string][] = [
  [1e3, 1, ''],
  [1e6, 1e3, 'K'],
  [1e9, 1e6, 'M'],
  [1e12, 1e9, 'B'],
  [Number.POSITIVE_INFINITY, 1e12, 'T'],
];

// An option that is undefined counts as absent.
const given = <Options extends object>(options: Options): Options =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined)) as Options;

export function formatMoney(value: Amount, options: MoneyOptions = {}): string {
  const number = typeof value === 'object' ? value?.amount : value;
  if (typeof number !== 'number' || !Number.isFinite(number)) return NO_NUMBER;

  const {
    showCurrency = true,
    minMantissa = 2,
    maxMantissa = 4,
    averageTrunc,
    average,
    ...others
  } = given(options);
  if (average && averageTrunc) {
    const [, divisor, letter] = STEPS.find(([below]) => Math.abs(number) < below) ?? [0, 1, ''];
    const short = truncateTo(number / divisor, maxMantissa);
    return formatMoney(short, { ...options, average: false }) + letter;
  }

  const own = countDecimals(number);
  return formatNumber(number, {
    thousandSeparated: true,
    mantissa: own > maxMantissa ? maxMantissa : Math.max(own, minMantissa),
    currency: showCurrency ? '$' : '',
    average,
    ...others,
  });
}
