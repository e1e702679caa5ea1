import { journey } from './support/journey.ts';

journey('a deposit by debit card is in the account at once', async (client) => {
  const { open, signIn, see, page } = client;
  await open();
  await signIn('averyplain');
  await see('home-total-equity').getByText('$50,000.00').waitFor();
  await page.getByText('All accounts').first().click();
  await page.getByText('10000003').last().click();
  await see('home-total-equity').getByText('$11,000.00').waitFor();

  await page.evaluate("window.__phone.openAddress('trelmo://investing/move-money')");
  await page.getByText('Deposit money').click();
  await see('edit-deposit-continue').click();
  await see('deposit-successful-done-button').click();
  await see('home-total-equity').getByText('$11,500.00').waitFor();
});

journey('a deposit by e-transfer is accepted at the bank, while the app waits', async (client) => {
  const { open, signIn, see, page } = client;
  await open();
  await signIn('averyplain');
  await see('home-total-equity').getByText('$50,000.00').waitFor();
  await page.evaluate("window.__phone.openAddress('trelmo://investing/move-money')");
  await page.getByText('Deposit money').click();
  await page.getByText('Interac e-Transfer').click();
  await page.getByText('TFSA - 10000001').last().click();
  await see('funds-accounts-continue').click();
  await see('deposit-money-quick-select-2').click();
  await see('deposit-money-continue').click();
  await see('e-transfer-confirmation-agreements').click();

  const opened = page.context().waitForEvent('page');
  await see('e-transfer-confirmation-confirm').click();
  const bank = await opened;
  await see('e-transfer-status-description').getByText('20 minutes').waitFor();
  await bank.getByRole('button', { name: 'Pay' }).click();
  await bank.getByText('This transfer has been paid.').waitFor();
  await bank.close();

  await see('deposit-successful-done-button').click();
  await see('home-total-equity').getByText('$15,250.00').waitFor();
});
