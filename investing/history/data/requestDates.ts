import type { Period } from './periods';

const pad = (number: number) => String(number).padStart(2, '0');

/** The day on the phone's calendar, "YYYY-MM-DD". */
export const getLocalDay = (date: Date) =>
  `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;

export function toLocalDate(day: string) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return new Date(year, month - 1, date);
}

/** Lists are asked for by the bounds of the days, written as if they were in UTC. */
export const getListDates = ({ fromDate, toDate }: Pick<Period, 'fromDate' | 'toDate'>) => ({
  fromDate: `${getLocalDay(fromDate)}T00:00:00.000Z`,
  toDate: `${getLocalDay(toDate)}T23:59:59.999Z`,
});

/** The same days, so that the totals hold what the lists hold. */
export const getSummaryDates = ({ fromDate, toDate }: Pick<Period, 'fromDate' | 'toDate'>) => ({
  fromDate: getLocalDay(fromDate),
  toDate: getLocalDay(toDate),
});
