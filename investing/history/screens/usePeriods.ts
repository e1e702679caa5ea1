import { useMemo } from 'react';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { getPeriods, type Period, PeriodValues } from '../data/periods';

/** From New Year's Day, by the phone's calendar, to this moment. */
export const getYearToDate = () => {
  const now = new Date();
  return { fromDate: new Date(now.getFullYear(), 0, 1), toDate: now };
};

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
