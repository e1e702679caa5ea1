import { apiClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { REST_ENDPOINTS } from '../model/endpoints';
import { inbox, urgentMessage } from './replies';

const pathOf = (messageUuid: string) =>
  `${REST_ENDPOINTS.MESSAGES}/${encodeURIComponent(messageUuid)}`;

export const getMessages = () => read(apiClient.get<unknown>(REST_ENDPOINTS.MESSAGES), inbox);

export const getMessage = (messageUuid: string) =>
  read(apiClient.get<unknown>(pathOf(messageUuid)), urgentMessage);

/** Marks it as read. */
export const postMessage = (messageUuid: string) => apiClient.post(`${pathOf(messageUuid)}/read`);
