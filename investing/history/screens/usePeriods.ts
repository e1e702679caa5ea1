import { getYearToDate, type Period, PeriodValues } from '@tolvar/common-kit/date-picker';
import { useMemo } from 'react';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { getPeriods } from '../data/periods';

/** What the client can choose from; the dates stand still while the screen is open. */
export function usePeriods() {
  const { t } = useIATranslation();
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
    return { periods: [...getPeriods(t), ytd, custom], customPeriods: { ytd, custom } };
  }, [t]);
}
