import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../model/endpoints';
import { getIsMockServer, marketEventsFromDate, marketEventsToDate } from '../model/mockServer';
import { marketEvents } from './replies';
import { type CalendarQuery, calendar } from './requests';

export function getCalendarEvents({
  symbols,
  types,
  sortBy,
  fromDate,
  toDate,
  ...others
}: CalendarQuery) {
  const isMock = getIsMockServer();
  const params = {
    ...others,
    symbols: symbols?.join(','),
    types: types?.join(','),
    sort_by: sortBy?.join(','),
    from_date: fromDate && (isMock ? marketEventsFromDate : fromDate),
    to_date: toDate && (isMock ? marketEventsToDate : toDate),
  };
  const path = `${REST_ENDPOINTS.MARKET_EVENTS}/calendar`;
  return read(apiClient.get<unknown>(path, { params }), marketEvents);
}

export const fetchCalendarEvents = calendar.carryOut(({ chipName: _, ...query }) =>
  getCalendarEvents(query),
);
