import type { Translate } from '../../accounts/model/options';
import { LOCALES } from '../../locales/keys';

export const PeriodValues = {
  OneMonth: '1',
  ThreeMonths: '3',
  SixMonths: '6',
  Year: '12',
  YTD: 'YTD',
  CUSTOM: 'CUSTOM',
} as const;

export type PeriodValue = (typeof PeriodValues)[keyof typeof PeriodValues];

export type Period = { label: string; fromDate: Date; toDate: Date; value: PeriodValue };

/** Those that always end now. */
export const periods = [
  PeriodValues.OneMonth,
  PeriodValues.ThreeMonths,
  PeriodValues.SixMonths,
  PeriodValues.Year,
] as const;

export function getPeriodLabel(value: string, t: Translate) {
  const { month, months, year } = LOCALES.common.time;
  if (value === PeriodValues.OneMonth) return `1 ${t(month).toLowerCase()}`;
  if (value === PeriodValues.Year) return `1 ${t(year).toLowerCase()}`;
  return `${value} ${t(months).toLowerCase()}`;
}

/** The same day by the phone's calendar, or the last one of a shorter month. */
function getMonthsBefore(date: Date, months: number) {
  const lastDay = new Date(date.getFullYear(), date.getMonth() - months + 1, 0).getDate();
  const earlier = new Date(date);
  earlier.setMonth(date.getMonth() - months, Math.min(date.getDate(), lastDay));
  return earlier;
}

export function getPeriods(t: Translate): Period[] {
  const now = new Date();
  return periods.map((value) => ({
    label: getPeriodLabel(value, t),
    fromDate: getMonthsBefore(now, Number(value)),
    toDate: now,
    value,
  }));
}
