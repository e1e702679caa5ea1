import { type Client, hurry } from './support/journey.ts';

const PLANS = 'POST /api/v3/brokerage-account-deposits/pad-requests';
const FORM = 'move-money-pre-authorized-deposit-form-screen';

/** As far as the review of 250 dollars, to be collected once. */
async function fillInPlan({ open, signIn, see, page }: Client) {
  await open();
  await signIn('averyplain');
  await see('home-total-equity').getByText('$50,000.00').waitFor();
  await page.evaluate("window.__phone.openAddress('trelmo://investing/move-money')");
  await page.getByText('Deposit money').click();
  await page.getByText('Pre-authorized deposit').click();
  await page.getByText('TFSA - 10000001').last().click();
  await see('funds-accounts-continue').click();
  await page.getByText('1234567 CAD').click();
  await see('debit-card-continue').click();
  await see(`${FORM}-amount`).fill('250');
  await see(`${FORM}-start-date-container`).click();
  const day =
    '[data-testid^="date-picker-modal-calendar-day-touchable-"]:not([aria-disabled="true"])';
  await page.locator(day).first().click();
  await see('date-picker-modal-calendar-footer-right-button').click();
  await see(`${FORM}-next`).click();
}

hurry(
  'a deposit from the bank that nobody has confirmed is found where the client is sent',
  async (client) => {
    const { see, page, world } = client;
    await fillInPlan(client);
    world.trouble({ at: PLANS, status: 503, isAnswerLost: true, times: 1 });
    await see('confirm-deposit-continue').click();
    await page.getByText('We don’t know if your deposit was set up').waitFor();
    await page.getByRole('button', { name: 'Go to history' }).click();
    await page.getByText('$250.00 CAD').waitFor();
  },
  { expectedErrors: /503/ },
);
