import { getYearToDate, type Period, PeriodValues } from '@tolvar/common-kit/date-picker';
import { useMemo } from 'react';
import { LOCALES, t } from '../../locales/keys';
import { getPeriods } from '../data/periods';

/** What the client can choose from; the dates stand still while the screen is open. */
export function usePeriods() {
  return useMemo(() => {
    const now = new Date();
    const ytd: Period = {
      label: t(LOCALES.common.ytd),
      ...getYearToDate(),
      value: PeriodValues.YTD,
    };
    const custom: Period = {
      label: t(LOCALES.common.custom),
      fromDate: now,
      toDate: now,
      value: PeriodValues.CUSTOM,
    };
    return { periods: [...getPeriods(), ytd, custom], customPeriods: { ytd, custom } };
  }, []);
}
