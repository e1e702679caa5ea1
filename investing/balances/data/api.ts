import { apiClient } from '@tolvar/app';
import { DATE_FORMAT, momentET } from '@tolvar/common-kit';
import { allAccountOption } from '@tolvar/common-kit/accounts';
import { getIsMockServer } from '../../history/data/mockServer';
import { REST_ENDPOINTS } from '../../model/endpoints';
import type { AccountBalancesDTO, HistoricalBalancesDTO } from './types';

export const timeOfDay = { current: 'current', startOfDay: 'startOfDay' } as const;

type TimeOfDay = (typeof timeOfDay)[keyof typeof timeOfDay];

type AllAccountsOptions = {
  productType?: string;
  timeOfDay?: TimeOfDay;
  includeAccounts?: string[];
};

export async function getAllAccountsBalances(options: AllAccountsOptions = {}) {
  const { productType, includeAccounts } = options;
  const { data } = await apiClient.get<AccountBalancesDTO>(REST_ENDPOINTS.ACCOUNT_BALANCES_V3, {
    params: {
      timeOfDay: options.timeOfDay ?? timeOfDay.current,
      includeAccounts: includeAccounts?.join(','),
      productType: productType === 'ALL' ? undefined : productType,
    },
  });
  return data;
}

export async function getAccountBalances(options: { accountUuid: string; timeOfDay?: TimeOfDay }) {
  const { data } = await apiClient.get<AccountBalancesDTO>(
    `${pathOf(options.accountUuid)}/balances`,
    { params: { timeOfDay: options.timeOfDay ?? timeOfDay.current } },
  );
  return data;
}

export type HistoryParameters = { from?: string; granularity?: string };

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

async function getHistory(path: string, { from, ...params }: HistoryParameters) {
  const isFormatted = from && getIsMockServer();
  const { data } = await apiClient.get<HistoricalBalancesDTO>(path, {
    params: {
      ...params,
      from: isFormatted ? momentET(from).format(DATE_FORMAT.DASHED_DATE) : from,
    },
  });
  return data;
}
