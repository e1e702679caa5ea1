import { apiClient, withHeadStart } from '@tolvar/app';
import { isTradableAccount } from '@tolvar/common-kit/accounts';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../../model/endpoints';
import { accountsApplications, brokerageAccounts, kycStatus } from '../model/replies';
import { unescapeNicknameChars } from './nicknames';

export const getAccounts = withHeadStart(async (params: { productType?: string }) => {
  const reply = apiClient.get<unknown>(REST_ENDPOINTS.ACCOUNTS_V3, { params });
  const { accounts } = await read(reply, brokerageAccounts);
  return unescapeNicknameChars(accounts).filter(isTradableAccount);
});

export const getAccountsApplications = withHeadStart(() =>
  read(apiClient.get<unknown>(REST_ENDPOINTS.ACCOUNTS_APPLICATIONS), accountsApplications),
);

export const patchAccountNickname = (key: string, nickname: string) =>
  apiClient.patch(`${REST_ENDPOINTS.ACCOUNTS_V2}/${encodeURIComponent(key)}`, { nickname });

export const getCustomerProfileKycStatus = withHeadStart(() =>
  read(apiClient.get<unknown>(`${REST_ENDPOINTS.CUSTOMERS}/me/profile/kyc-status`), kycStatus),
);
