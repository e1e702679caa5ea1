import { start } from '../server/startForTest.ts';

const PROFILE = '/api/v1/customers/me/profile';

test('a review is begun, confirmed section by section and completed', async () => {
  const { ask, signIn } = await start({ start: '2026-11-18T14:00:00-05:00' });
  const headers = { ...(await signIn('reviewlate')), 'Content-Type': 'application/json' };
  const read = async (path: string) => (await ask(PROFILE + path, { headers })).json();
  const update = async (section: string, kycStatus: string) => {
    const body = JSON.stringify({ section, kycStatus });
    return (await ask(`${PROFILE}/kyc-section-status`, { method: 'PUT', headers, body })).status;
  };
  const complete = async () =>
    (await ask(`${PROFILE}/kyc-annual-review/complete`, { method: 'POST', headers })).status;

  expect(await read('/kyc-status')).toEqual({
    kycStatus: 'Completed',
    kycLastUpdateDate: '2025-10-15T07:00:00.000Z',
  });
  expect(await update('Personal', 'NotStarted')).toBe(204);
  expect(await update('Personal', 'Unknown')).toBe(400);
  expect(await complete()).toBe(409);
  expect((await read('/kyc-status')).kycStatus).toBe('InProgress');

  await update('Personal', 'Completed');
  expect(await complete()).toBe(200);
  const { kycStatus, kycLastUpdateDate } = await read('/kyc-status');
  expect([kycStatus, kycLastUpdateDate.slice(0, 10)]).toEqual(['Completed', '2026-11-18']);
  expect(await read('/kyc-section-status')).toHaveLength(5);
});

test.each([
  ['noorhaddad', ['NotStarted', 'NotStarted', 'NotStarted', 'NotStarted', 'NotStarted']],
  ['unfinished', ['Completed', 'NotStarted', 'NotStarted', 'NotStarted', 'InProgress']],
  ['averyplain', ['Completed', 'Completed', 'Completed', 'Completed', 'Completed']],
])('the answers of %s show how far an application has come', async (userId, statuses) => {
  const { ask, signIn } = await start();
  const headers = { ...(await signIn(userId)), 'BV-Customer-Profile-Context': 'OAA' };
  const sections = await (await ask(`${PROFILE}/kyc-section-status`, { headers })).json();
  expect(sections.map(({ kycStatus }: { kycStatus: string }) => kycStatus)).toEqual(statuses);
});
