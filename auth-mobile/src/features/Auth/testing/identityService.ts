import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { authApiClient } from '../config/authApiClient';

export type Answer =
  | { status?: number; body?: unknown; headers?: Record<string, string[]> }
  | 'no reply'
  | Promise<{ body: unknown }>;

/** Answers the client's requests by path, and lists what was sent. */
export function serveIdentity(answers: Record<string, Answer[]>) {
  const sent: { path: string; body: unknown; headers: Record<string, unknown> }[] = [];

  authApiClient.defaults.adapter = async (config) => {
    const path = (config.url ?? '').replace('https://login.test', '');
    sent.push({ path, body: readBody(config), headers: { ...config.headers } });

    const answer = await answers[path]?.shift();
    if (!answer || answer === 'no reply') throw new AxiosError('Network Error', 'ERR_NETWORK');

    const status = 'status' in answer ? (answer.status ?? 200) : 200;
    const headers = 'headers' in answer ? (answer.headers ?? {}) : {};
    const response = { data: answer.body, status, statusText: '', headers, config };
    if (status < 400) return response;
    throw new AxiosError(`Status ${status}`, undefined, config, undefined, response);
  };
  return sent;
}

const readBody = ({ data }: InternalAxiosRequestConfig): unknown =>
  typeof data === 'string' && data.startsWith('{') ? JSON.parse(data) : data;
