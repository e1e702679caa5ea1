import { journey } from './support/journey.ts';

journey('a client stops the messages about dividends, and they stay off', async (client) => {
  const { open, signIn, see, page } = client;
  const openSettings = async () => {
    await see('engine-settings-screen-0-push-notification-menu-list-item-name-text-box').click();
    await see('-group-2-switcher').waitFor();
  };
  const dividends = (checked: boolean) => page.getByRole('switch', { name: 'Dividends', checked });
  await open();
  await signIn('averyplain');
  await see('home-screen-drawer').click();
  await see('engine-drawer-content-settings-icon-button').click();

  await openSettings();
  await dividends(true).click();
  await dividends(false).waitFor();
  await see('-back-button').click();
  await openSettings();
  await dividends(false).waitFor();
});
