import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../model/endpoints';
import { acceptance, disclaimer, scores } from '../user/requests';
import { agreement, smartScores } from './replies';

const { STOCK_ANALYSIS } = REST_ENDPOINTS;
const AGREEMENT = `${STOCK_ANALYSIS}/disclaimer-agreement`;

export const DisclaimerAgreementStatus = { Accepted: 'Accepted', Declined: 'Declined' } as const;
type Agreement = { status: keyof typeof DisclaimerAgreementStatus };

export const getTipRanksSmartScore = (securityUuids: readonly string[]) => {
  const params = { securityUuids: securityUuids.join(',') };
  return read(apiClient.get<unknown>(`${STOCK_ANALYSIS}/smart-score`, { params }), smartScores);
};

export const getTipRanksDisclaimerAgreement = () =>
  read(apiClient.get<unknown>(AGREEMENT), agreement);

export const postTipRanksDisclaimerAgreement = (body: Agreement) =>
  read(apiClient.post<unknown>(AGREEMENT, body), agreement);

export const fetchTipRanksSmartScore = scores.carryOut(getTipRanksSmartScore);
export const fetchTipRanksDisclaimerAgreement = disclaimer.carryOut(getTipRanksDisclaimerAgreement);
export const acceptTipRanksDisclaimerAgreement = acceptance.carryOut(() =>
  postTipRanksDisclaimerAgreement({ status: DisclaimerAgreementStatus.Accepted }),
);
