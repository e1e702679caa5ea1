import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../../model/endpoints';
import { sentiments } from './replies';

export const getBullsBearsSentiments = (params: { symbol: string }) =>
  read(
    apiClient.get<unknown>(`${REST_ENDPOINTS.MARKET_RESEARCH}/bull-bear/sentiments`, { params }),
    sentiments,
  );
