import { getMonthsBefore, type Period, PeriodValues } from '@tolvar/common-kit/date-picker';
import type { Translate } from '../../accounts/model/options';
import { LOCALES } from '../../locales/keys';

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

export function getPeriods(t: Translate): Period[] {
  const now = new Date();
  return periods.map((value) => ({
    label: getPeriodLabel(value, t),
    fromDate: getMonthsBefore(now, Number(value)),
    toDate: now,
    value,
  }));
}
