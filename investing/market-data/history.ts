import { apiClient } from '@tolvar/app';
import { DATE_FORMAT, momentET } from '@tolvar/common-kit';
import { read } from '@tolvar/common-kit/requests';
import { getISO24HDate, startOfDay } from '../dates/easternTime';
import { LOCALES, t } from '../locales/keys';
import { REST_ENDPOINTS } from '../model/endpoints';
import { getIsMockServer } from '../model/mockServer';
import { type HistoricalDataDTO, historicalData } from './replies';

/** Days without trading that a chart steps back over: a long weekend, and one to spare. */
export const MAX_ATTEMPTS_COUNT = 5;

type HistoryQuery = {
  uuid: string;
  from: string;
  /** Until now unless given. */
  to?: string;
  /** The time between two points: "30m", "1d" or "1wk". */
  granularity: string;
  tradingHoursOnly?: boolean;
};

export function getHistoricalData({
  uuid,
  from,
  to,
  granularity,
  tradingHoursOnly,
}: HistoryQuery): Promise<HistoricalDataDTO> {
  const day = getIsMockServer() ? momentET(from).format(DATE_FORMAT.DASHED_DATE) : from;
  const params = { uuid, from: day, to, granularity, tradingHoursOnly };
  return read(apiClient.get<unknown>(REST_ENDPOINTS.HISTORICAL_DATA, { params }), historicalData);
}

/**
 * The history that a chart draws, which has at least one point. Where nothing was traded, it begins
 * a day earlier, until the attempts are used up.
 */
export async function getHistoricalDataForChart(
  query: HistoryQuery,
  attempt = 0,
): Promise<HistoricalDataDTO> {
  const history = await getHistoricalData(query);
  if (history.historicalData.length) return history;
  if (!query.tradingHoursOnly || attempt >= MAX_ATTEMPTS_COUNT) {
    throw new Error(t(LOCALES.common.error.charts));
  }
  const from = getISO24HDate(startOfDay().subtract(attempt + 1, 'days'));
  return getHistoricalDataForChart({ ...query, from }, attempt + 1);
}
