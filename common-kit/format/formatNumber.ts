import { countDecimals, roundTo } from './decimals';

export type NumberOptions = {
  /** A fixed number of decimals; the number's own if it isn't given. */
  mantissa?: number;
  forceSign?: boolean;
  /** Shortens by thousands: K, M, B, T. */
  average?: boolean;
  thousandSeparated?: boolean;
  /** Takes percent, not a fraction, and shows two decimals at most. */
  output?: 'percent';
  currency?: string;
  /** Follows the number. */
  postfix?: string;
};

const LETTERS = ['', 'K', 'M', 'B', 'T'];
const PERCENT_DECIMALS = 2;

export const NO_NUMBER = '--';

export function formatNumber(value: number | null | undefined, options: NumberOptions = {}) {
  if (typeof value !== 'number' || !Number.isFinite(value)) return NO_NUMBER;
  const {
    mantissa,
    forceSign,
    average,
    thousandSeparated,
    output,
    currency = '',
    postfix = '',
  } = options;

  const [short, letter] = average ? shorten(value, mantissa) : [value, ''];
  const own = countDecimals(short);
  const decimals =
    mantissa ?? (output === 'percent' ? Math.min(own, PERCENT_DECIMALS) : Math.min(own, 20));
  const rounded = roundTo(short, decimals);
  const sign = rounded < 0 ? '-' : forceSign && rounded > 0 ? '+' : '';
  const [whole = '0', fraction] = Math.abs(rounded).toFixed(decimals).split('.');
  const grouped = thousandSeparated ? whole.replace(/\B(?=(\d{3})+$)/g, ',') : whole;
  const digits = fraction ? `${grouped}.${fraction}` : grouped;
  return `${sign}${currency}${digits}${letter}${output === 'percent' ? '%' : ''}${postfix}`;
}

/** 999,999 rounds up to 1M, not to 1000K. */
function shorten(value: number, mantissa?: number): [number, string] {
  const toShown = (number: number) => (mantissa === undefined ? number : roundTo(number, mantissa));
  let power = 0;
  let short = value;
  while (power < LETTERS.length - 1 && Math.abs(toShown(short)) >= 1000) {
    power += 1;
    short = value / 1000 ** power;
  }
  return [short, LETTERS[power] ?? ''];
}
