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
