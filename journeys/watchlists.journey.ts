import assert from 'node:assert/strict';
import { journey } from './support/journey.ts';

journey('a client makes a watchlist, sorts it and deletes it', async (client) => {
  const { open, signIn, see, page } = client;
  const choose = async (entry: string) => {
    await see('watchlists-watchlist-header-menu').click();
    await page.getByTestId('action-sheet').getByText(entry).click();
  };
  const shown = (name: string) =>
    see('watchlists-watchlist-header-drop-down').getByText(name).waitFor();
  const symbols = () =>
    page
      .getByTestId(/^security-item-symbol-/)
      .filter({ visible: true })
      .and(page.locator(':not([inert] *)'))
      .allTextContents();

  await open();
  await signIn('averyplain');
  await see('home-total-equity').waitFor();
  await page.getByRole('tab', { name: 'Watchlists' }).first().click();
  await shown('Watchlist 1');

  await choose('Create a watchlist');
  await see('manual-wizard-name').fill('Rails');
  await see('manual-wizard-add-symbol').click();
  const search = see('watchlist-symbol-search-search-header-search');
  for (const symbol of ['NRDW', 'MPLR']) {
    await search.fill(symbol);
    await see(
      'watchlist-symbol-search-search-results-0-watchlist-symbol-search-add-symbol',
    ).click();
  }
  await page.getByText('Done', { exact: true }).last().click();
  await see('manual-wizard-done').click();
  await shown('Rails');
  await see('security-item-price-change-1').getByText('%').waitFor();
  assert.deepEqual(await symbols(), ['MPLR', 'NRDW']);

  await choose('Edit this watchlist');
  await see('manual-wizard-sort-symbol-period-picker-menu-trigger').click();
  await see('manual-wizard-sort-symbol-period-picker-2').click();
  await see('manual-wizard-save').click();
  await see('security-item-symbol-0').getByText('NRDW').waitFor();

  await choose('Edit this watchlist');
  await see('manual-wizard-delete').click();
  await page.getByRole('dialog').getByText('Delete', { exact: true }).click();
  await shown('Watchlist 1');
  await see('security-item-symbol-0').getByText('ZQRA').click();
  await see('quote-details-modal-close').click();
  await shown('Watchlist 1');
});
