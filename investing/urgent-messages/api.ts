import { apiClient } from '@tolvar/app';
import { REST_ENDPOINTS } from '../model/endpoints';

export type InboxEntry = { messageUuid?: string; status?: string };
export type UrgentMessage = { header?: string; body?: string };

const pathOf = (messageUuid: string) =>
  `${REST_ENDPOINTS.MESSAGES}/${encodeURIComponent(messageUuid)}`;

export const getMessages = async () =>
  (await apiClient.get<InboxEntry[]>(REST_ENDPOINTS.MESSAGES)).data;

export const getMessage = async (messageUuid: string) =>
  (await apiClient.get<UrgentMessage>(pathOf(messageUuid))).data;

/** Marks it as read. */
export const postMessage = async (messageUuid: string) =>
  (await apiClient.post(`${pathOf(messageUuid)}/read`)).data;
