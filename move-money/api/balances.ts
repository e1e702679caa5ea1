import { read } from '@tolvar/common-kit/requests';
import { moveMoneyApiClient } from './client';
import { REST_ENDPOINTS } from './endpoints';
import { accountBalances, allAccountBalances, minimumFunding } from './replies';

const { ACCOUNT_BALANCES_V2, ACCOUNT_ONBOARDING } = REST_ENDPOINTS;

export const getAccountBalances = ({
  accountUuid,
  timeOfDay = 'current',
}: {
  accountUuid: string;
  timeOfDay?: string;
}) =>
  read(
    moveMoneyApiClient.instance.get(`${ACCOUNT_BALANCES_V2}/${accountUuid}/balances`, {
      params: { timeOfDay },
    }),
    accountBalances,
  );

export const getAllAccountBalances = ({
  includeAccounts,
  timeOfDay = 'current',
}: {
  includeAccounts: string[];
  timeOfDay?: string;
}) =>
  read(
    moveMoneyApiClient.instance.get(ACCOUNT_BALANCES_V2, {
      params: { timeOfDay, includeAccounts: includeAccounts.join(',') },
    }),
    allAccountBalances,
  );

export const getAccountMinimumFunding = (accountUuid: string) =>
  read(
    moveMoneyApiClient.instance.get(`${ACCOUNT_ONBOARDING}/minimum-funding/${accountUuid}`),
    minimumFunding,
  );
