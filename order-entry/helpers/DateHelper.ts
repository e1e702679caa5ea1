import type { DateRange } from '../model/types';

const DAY_MS = 86_400_000;
const LAST_GOOD_TILL_DAY = 90;

const easternDay = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/Toronto',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
});

/** The date of a date-time as it is written: an expiry is a calendar day, not an instant. */
const getTrimmedDate = (dateTime: string) =>
  /^\d{4}-\d{2}-\d{2}(?=$|[T ])/.exec(dateTime)?.[0] ?? dateTime;

function isValidDate(date: unknown): date is string {
  if (typeof date !== 'string') return false;
  const day = getTrimmedDate(date);
  const time = Date.parse(`${day}T00:00:00Z`);
  return !Number.isNaN(time) && toDay(time) === day;
}

const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);
const addDays = (day: string, days: number) =>
  toDay(Date.parse(`${day}T00:00:00Z`) + days * DAY_MS);

/** Today where the markets are, as YYYY-MM-DD. */
function getToday(): string {
  const parts = new Map(
    easternDay.formatToParts(new Date()).map(({ type, value }) => [type, value]),
  );
  return `${parts.get('year')}-${parts.get('month')}-${parts.get('day')}`;
}

export const DateHelper = {
  getTrimmedDate,
  isValidDate,
  getToday,

  /** How much later `a` is than `b`. */
  getDifferenceInMs: (a: string, b: string) =>
    Date.parse(`${getTrimmedDate(a)}T00:00:00Z`) - Date.parse(`${getTrimmedDate(b)}T00:00:00Z`),

  getDefaultGoodTillDateRange(): DateRange {
    const min = getToday();
    return { min, max: addDays(min, LAST_GOOD_TILL_DAY) };
  },
};
