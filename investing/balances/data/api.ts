import { apiClient } from '@tolvar/app';
import { DATE_FORMAT, momentET } from '@tolvar/common-kit';
import { allAccountOption } from '@tolvar/common-kit/accounts';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../../model/endpoints';
import { getIsMockServer } from '../../model/mockServer';
import { accountBalances, historicalBalances } from './replies';

export const timeOfDay = { current: 'current', startOfDay: 'startOfDay' } as const;

type TimeOfDay = (typeof timeOfDay)[keyof typeof timeOfDay];

type AllAccountsOptions = {
  productType?: string;
  timeOfDay?: TimeOfDay;
  includeAccounts?: string[];
};

export const getAllAccountsBalances = ({
  productType,
  includeAccounts,
  timeOfDay: time = timeOfDay.current,
}: AllAccountsOptions = {}) =>
  read(
    apiClient.get<unknown>(REST_ENDPOINTS.ACCOUNT_BALANCES_V3, {
      params: {
        timeOfDay: time,
        includeAccounts: includeAccounts?.join(','),
        productType: productType === 'ALL' ? undefined : productType,
      },
    }),
    accountBalances,
  );

export const getAccountBalances = ({
  accountUuid,
  timeOfDay: time = timeOfDay.current,
}: {
  accountUuid: string;
  timeOfDay?: TimeOfDay;
}) =>
  read(
    apiClient.get<unknown>(`${pathOf(accountUuid)}/balances`, { params: { timeOfDay: time } }),
    accountBalances,
  );

type HistoryParameters = { from?: string; granularity?: string };

export const getSpecificHistoricalBalances = (accountUuid: string, params: HistoryParameters) =>
  getHistory(`${pathOf(accountUuid)}/historical-balance`, params);

export const getHistoricalBalances = (params: HistoryParameters) =>
  getHistory(`${REST_ENDPOINTS.ACCOUNT_BALANCES_V3}/historical-balance`, params);

export const getAccountOptionHistoricalBalances = (key: string, params: HistoryParameters) =>
  key === allAccountOption.key
    ? getHistoricalBalances(params)
    : getSpecificHistoricalBalances(key, params);

const pathOf = (accountUuid: string) =>
  `${REST_ENDPOINTS.ACCOUNT_BALANCES_V2}/${encodeURIComponent(accountUuid)}`;

function getHistory(path: string, { from, ...params }: HistoryParameters) {
  const isFormatted = from && getIsMockServer();
  const day = isFormatted ? momentET(from).format(DATE_FORMAT.DASHED_DATE) : from;
  return read(
    apiClient.get<unknown>(path, { params: { ...params, from: day } }),
    historicalBalances,
  );
}
