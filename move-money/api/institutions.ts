import { read } from '@tolvar/common-kit/requests';
import { moveMoneyApiClient } from './client';
import { REST_ENDPOINTS } from './endpoints';
import { financialInstitutions } from './replies';

export const getFinancialInstitutions = (params: { activityType: string }) =>
  read(
    moveMoneyApiClient.instance.get(`${REST_ENDPOINTS.REFERENCE_DATA}/financial-institutions`, {
      params,
    }),
    financialInstitutions,
  );
