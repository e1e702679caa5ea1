import { getPeriods as getNamedPeriods } from '@tolvar/common-kit/date-picker';
import type { Translate } from '../../accounts/model/options';
import { LOCALES } from '../../locales/keys';

/** Those that always end now. */
export function getPeriods(t: Translate) {
  const { month, months, year } = LOCALES.common.time;
  return getNamedPeriods({ month: t(month), months: t(months), year: t(year) });
}
