import assert from 'node:assert/strict';
import { journey } from './support/journey.ts';

journey('a client reads the privacy agreement, skips the news and is in', async (client) => {
  const { open, signIn, see, page, world } = client;
  await open();
  await signIn('agreements');

  const agree = see('privacy-agreement-agree');
  const text = page.frameLocator('[data-testid="privacy-agreement"]');
  await text.getByText('What we collect').waitFor();
  assert.equal(await agree.getAttribute('aria-disabled'), 'true');
  await text.getByText('earlier versions').scrollIntoViewIfNeeded();
  await agree.click();
  await see('casl-agreement-skip').click();
  await see('home-total-equity').waitFor();

  assert.deepEqual(
    world.users.get('agreements')?.consents.map(({ purpose, status }) => [purpose, status]),
    [
      ['privacy', 'accepted'],
      ['casl', 'skipped'],
    ],
  );
  await client.logOut();
  await signIn('agreements');
  await see('home-total-equity').waitFor();
});

journey(
  'nobody is asked to agree again because the firm’s records don’t load',
  async ({ open, signIn, see, world }) => {
    world.trouble({ at: 'GET /api/v1/consent-management', status: 500 });
    await open();
    await signIn('averyplain');
    await see('home-total-equity').waitFor();
  },
  { expectedErrors: /status of 500/ },
);
