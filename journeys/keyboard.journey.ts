import { journey } from './support/journey.ts';

const ACCOUNTS = 'home-screen-bottom-sheet-account-selector-button-account-selection';
const CURRENCY = 'balance-currency-mode-content-touchable';

journey('a client sees what they typed, and opens the menu, by keyboard alone', async (client) => {
  const { open, signIn, see, page } = client;
  const { keyboard } = page;
  const focused = page.locator(':focus');
  const password = see('sign-in-screen-password');
  await open();
  await password.fill('Maple');
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await password.and(page.locator('[type=text]')).waitFor();
  await signIn('averyplain');

  await see('home-screen-drawer').press('Enter');
  await focused.and(page.getByRole('button', { name: 'Close' })).waitFor();
  await keyboard.press('Shift+Tab');
  await focused.waitFor({ state: 'detached' });
  await keyboard.press('Escape');
  await see('home-screen-drawer').and(focused).waitFor();
});

journey('charts, menus, sheets and tabs answer to the keyboard alone', async (client) => {
  const { open, signIn, see, page } = client;
  const { keyboard } = page;
  /** Also fails where the focus hasn't come back to what was opened by it. */
  const isChosen = (testID: string, text: string) =>
    see(testID).and(page.locator(':focus')).getByText(text).waitFor();
  await open();
  await signIn('averyplain');

  const chart = page.getByRole('slider', { name: 'Total equity over time' }).first();
  await chart.press('ArrowLeft');
  await see('home-total-equity').getByText('$50,143.00').waitFor();
  await chart.press('Tab');
  await see('home-total-equity').getByText('$50,000.00').waitFor();

  await see(CURRENCY).press('Enter');
  await page.getByRole('radio', { name: 'Combined in CAD' }).press('ArrowDown');
  await keyboard.press('Space');
  await isChosen(CURRENCY, 'Combined in USD');

  await see(ACCOUNTS).press('Enter');
  await page.getByText('Your accounts').waitFor();
  await keyboard.press('Tab');
  await keyboard.press('ArrowDown');
  await keyboard.press('Space');
  await isChosen(ACCOUNTS, 'TFSA');

  await page.getByRole('tab', { name: 'Positions' }).last().press('ArrowRight');
  await keyboard.press('Space');
  await page.getByRole('tab', { name: 'Orders', selected: true }).waitFor();
});
