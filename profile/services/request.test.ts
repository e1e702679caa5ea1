import type { HttpClient } from '@tolvar/app';
import { ProfileContexts } from '../model/enumerations';
import { createProfileRequest } from './request';

let mockSession = 1;
jest.mock('@tolvar/app', () => ({ getSession: () => mockSession }));

test('a change that waits for a slow one never reaches the profile of the next client', async () => {
  jest.useFakeTimers();
  const httpClient = { request: jest.fn(() => new Promise<never>(() => {})) };
  const request = createProfileRequest(httpClient as never as HttpClient, ProfileContexts.OAA);
  const change = () => void request('patch', '/financial/annual-income');
  const wait = () => jest.advanceTimersByTimeAsync(5000);

  change();
  change();
  await wait();
  expect(httpClient.request).toHaveBeenCalledTimes(2);
  change();
  mockSession += 1;
  await wait();
  expect(httpClient.request).toHaveBeenCalledTimes(2);
});
