import { journey } from './support/journey.ts';

journey(
  'a client agrees to something on the way in',
  async ({ open, signIn, see, page, world }) => {
    world.signInPages.push('consentprivacy');
    await open();
    await signIn('averyplain');
    await page.frameLocator('iframe').getByRole('button', { name: 'I agree' }).click();
    await see('home-total-equity').waitFor();
  },
);

journey(
  'a sign-in that fails says so, and the next one works',
  async ({ open, signIn, see, world }) => {
    await open();
    await signIn('averyplain', 'wrong');
    await see('server-error').getByText('isn’t valid').waitFor();

    world.signInPages.push('error');
    await signIn('averyplain');
    await see('server-error').getByText('Error').waitFor();

    world.trouble({ at: 'POST /identity/connect/token', status: 500, times: 1 });
    await signIn('averyplain');
    await see('server-error').getByText('technical issue').waitFor();

    await signIn('averyplain');
    await see('home-total-equity').waitFor();
  },
  { expectedErrors: /status of [45]00/ },
);

journey(
  'a session that ended at the service ends here too',
  async ({ open, signIn, see, page }) => {
    await open();
    await signIn('averyplain');
    await see('home-total-equity').waitFor();

    await page.context().clearCookies();
    await page.evaluate("window.__phone.openAddress('trelmo://authorization')");
    await see('sign-in-screen').waitFor();
  },
);
