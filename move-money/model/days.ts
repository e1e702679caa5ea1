import { DATE_FORMAT, getNowET, momentET } from '@tolvar/common-kit';
import { getLocalDay } from '@tolvar/common-kit/date-picker';

/**
 * Today, as the last day of a list of deposits. The firm books by Eastern days, and there tomorrow
 * comes earlier than in Vancouver.
 */
export function getLastDay() {
  const days = [getLocalDay(new Date()), getNowET().format(DATE_FORMAT.DASHED_DATE)];
  return days.sort()[1] ?? '';
}

/** The day as requests write it. */
export const toSlashedDate = (day: string) => momentET(day).format(DATE_FORMAT.SLASHED_DATE);
