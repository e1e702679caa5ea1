import { addDays, type Calendar } from './calendar.ts';

const EVENTS = [
  { symbol: 'ZQRA', inDays: 0, kind: 'earnings', time: '8:00am' },
  { symbol: 'MPLR', inDays: 1, kind: 'dividends', dividend: 0.25 },
  { symbol: 'TRVA', inDays: 3, kind: 'earnings', time: '4:30pm' },
  { symbol: 'KLVN', inDays: 5, kind: 'splits', ratio: '2:1' },
] as const;

export const EVENT_KINDS = ['dividends', 'earnings', 'splits'] as const;

/** What the companies have announced, with its day. */
export const eventsFrom = ({ today }: Calendar) =>
  EVENTS.map((event, index) => ({
    ...event,
    id: `event-${index + 1}`,
    day: addDays(today, event.inDays),
  }));
