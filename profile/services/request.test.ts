import type { HttpClient } from '@tolvar/app';
import { ProfileContexts } from '../model/enumerations';
import { createProfileRequest } from './request';

let mockSession = 1;
let mockForget: (() => void) | undefined;
jest.mock('@tolvar/app', () => ({
  getSession: () => mockSession,
  onSignedOut: (forget: () => void) => {
    mockForget = forget;
  },
}));

function signOut() {
  mockSession += 1;
  mockForget?.();
}

afterEach(signOut);

const INCOME = '/financial/annual-income';

const open = (firm: (sent: { data: unknown }) => Promise<unknown>) => {
  jest.useFakeTimers();
  const httpClient = { request: jest.fn(firm) };
  const change = (data?: object) => {
    // Whoever leaves an application and comes back has new services.
    const request = createProfileRequest(httpClient as never as HttpClient, ProfileContexts.OAA);
    return request('patch', INCOME, data);
  };
  return { ...httpClient, change };
};

const wait = (time: number) => jest.advanceTimersByTimeAsync(time);

test('a change that waits for a slow one never reaches the profile of the next client', async () => {
  const { request, change } = open(() => new Promise<never>(() => {}));
  void change();
  void change();
  await wait(5000);
  expect(request).toHaveBeenCalledTimes(2);
  void change();
  signOut();
  await wait(5000);
  expect(request).toHaveBeenCalledTimes(2);
});

test.each([
  ['waits for a slow one', 4000, 2],
  ['can’t wait for a very slow one', 15_000, 3],
])('a correction that %s stays', async (_, time, count) => {
  const profile: { income?: unknown } = {};
  const times = [time];
  const { request, change } = open(async ({ data }) => {
    await new Promise((done) => void setTimeout(done, times.shift() ?? 100));
    profile.income = data;
  });
  const seenAfterwards = change({ income: 'mistyped' }).then(() => profile.income);
  await wait(1000);
  void change({ income: 'right' });
  await wait(20_000);
  expect(profile.income).toEqual({ income: 'right' });
  expect(await seenAfterwards).toEqual({ income: 'right' });
  expect(request).toHaveBeenCalledTimes(count);
});
