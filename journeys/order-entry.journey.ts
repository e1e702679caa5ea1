import assert from 'node:assert/strict';
import { journey } from './support/journey.ts';

journey('a client buys shares, and a double press sends one order', async (client) => {
  const { open, signIn, see, page, firm } = client;
  const text = (words: string) => page.getByText(words).filter({ visible: true }).last();
  await open();
  await signIn('averyplain');
  await see('home-screen-search').click();
  await see('symbol-search-search-header-search').fill('ZQRA');
  await see('symbol-search-search-results-0-search-result-item').click();
  await page.getByRole('button', { name: 'Buy' }).filter({ visible: true }).last().click();
  await see('quote-actions-trading-popup-account-radios-radio-button-group-button-0-off').click();
  await text('Next').click();

  await see('order-entry-setup-symbol-info-order-type-dropdown').click();
  await text('Limit order').click();
  await see('order-entry-setup-order-quantity').click();
  await page.keyboard.type('2');
  await see('order-entry-setup-estimated-order-value').getByText('$144.02').waitFor();
  await see('order-entry-setup-send-order').click();

  await text('Limit order').waitFor();
  await page.getByRole('button', { name: 'Send order' }).filter({ visible: true }).dblclick();
  await text('Your order was sent').waitFor();
  const sent = firm.log.filter(({ path }) => path.endsWith('/order-entry/stock/submit'));
  assert.equal(sent.length, 1);
});
