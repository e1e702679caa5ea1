import {
  getLocalDay,
  getPeriods,
  getYearToDate,
  type Period,
  PeriodValues,
} from '@tolvar/common-kit/date-picker';
import type { useTypedTranslation } from '../locales/useTypedTranslation';
import { getLastDay, toSlashedDate } from '../model/days';

type Translate = ReturnType<typeof useTypedTranslation>['t'];

/** All that the client can choose from; the days of the last one are their own. */
export const getAllPeriods = (t: Translate): Period[] => [
  ...getPeriods({
    month: t('common.time.month'),
    months: t('common.time.months'),
    year: t('common.time.year'),
  }),
  { label: t('common.ytd'), ...getYearToDate(), value: PeriodValues.YTD },
  { label: t('common.custom'), ...getYearToDate(), value: PeriodValues.CUSTOM },
];

/** What ends today also holds what the firm has already booked on its tomorrow. */
export function toRequestedDays({ fromDate, toDate }: Pick<Period, 'fromDate' | 'toDate'>) {
  const lastDay = getLocalDay(toDate);
  const isToday = lastDay === getLocalDay(new Date());
  return {
    fromDate: toSlashedDate(getLocalDay(fromDate)),
    toDate: toSlashedDate(isToday ? getLastDay() : lastDay),
  };
}
