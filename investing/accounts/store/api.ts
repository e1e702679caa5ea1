import { apiClient } from '@tolvar/app';
import { isTradableAccount } from '@tolvar/common-kit/accounts';
import { REST_ENDPOINTS } from '../../model/endpoints';
import type { AccountApplicationDto, AccountDto } from '../model/options';
import { unescapeNicknameChars } from './nicknames';

export const KycStatus = {
  NotStarted: 'NotStarted',
  InProgress: 'InProgress',
  Completed: 'Completed',
  Unknown: 'Unknown',
} as const;

export type KycStatusDto = {
  kycStatus: (typeof KycStatus)[keyof typeof KycStatus];
  kycLastUpdateDate?: string;
};

export async function getAccounts(params: { productType?: string } = {}) {
  const { data } = await apiClient.get<{ accounts: AccountDto[] }>(REST_ENDPOINTS.ACCOUNTS_V3, {
    params,
  });
  return unescapeNicknameChars(data.accounts).filter(isTradableAccount);
}

export async function getAccountsApplications() {
  const { data } = await apiClient.get<AccountApplicationDto[]>(
    REST_ENDPOINTS.ACCOUNTS_APPLICATIONS,
  );
  // An empty reply would take the client's accounts with it.
  if (!Array.isArray(data)) throw new Error('The applications are no list.');
  return data;
}

export const patchAccountNickname = (key: string, nickname: string) =>
  apiClient.patch(`${REST_ENDPOINTS.ACCOUNTS_V2}/${encodeURIComponent(key)}`, { nickname });

export async function getCustomerProfileKycStatus() {
  const { data } = await apiClient.get<KycStatusDto>(
    `${REST_ENDPOINTS.CUSTOMERS}/me/profile/kyc-status`,
  );
  return data;
}
