import assert from 'node:assert/strict';
import {
  acceptAgreements,
  choose,
  enterCode,
  enterDate,
  next,
  press,
  sign,
  startApplication,
  tellAboutTheirFamily,
  tellAboutTheirTaxes,
  tellAboutTheirWork,
  tellWhereTheyLive,
} from './support/application.ts';
import { type Client, journey } from './support/journey.ts';

const answer = (client: Client, question: string) => next(client, `${question}-questionnaire`);

async function tellAboutTheirMoney(client: Client) {
  const { see } = client;
  await enterDate(client, 'date-of-birth', ['12', 'April', '1990']);
  await answer(client, 'date-of-birth');
  await choose(client, 'No');
  await answer(client, 'dependents');
  await see('oaa-retirement-age-questionnaire-screen-input').fill('65');
  await answer(client, 'retirement-age');
  await see('oaa-annual-income-questionnaire-screen-input').fill('95000');
  await answer(client, 'annual-income');
  const netWorth = { 'liquid-assets': '62000', 'fixed-assets': '480000', liabilities: '310000' };
  for (const [field, amount] of Object.entries(netWorth)) {
    await see(`oaa-net-worth-questionnaire-screen-input-networth-${field}`).fill(amount);
  }
  await answer(client, 'net-worth');
}

async function tellWhatTheyExpect(client: Client) {
  const { see } = client;
  await choose(client, 'My retirement');
  await answer(client, 'purpose');
  await choose(client, 'No');
  await answer(client, 'investment-holdings');
  await choose(client, 'As much growth as possible');
  await answer(client, 'objectives');

  // So much growth takes longer than that.
  await choose(client, 'In 2 to 5 years');
  await see('oaa-questionnaire-conflict-dialog-button').click();
  await see('oaa-questionnaire-conflicts-resolve-wrapper-picker-left-input').click();
  await press(client, 'In 11 to 15 years');
  await press(client, 'Confirm');
  await answer(client, 'time-horizon');

  await choose(client, 'I understand how markets work');
  await answer(client, 'investment-knowledge');
  await choose(client, 'I’d be fine with it');
  await answer(client, 'volatility-reaction');
  await choose(client, 'Portfolio C: medium returns');
  await answer(client, 'portfolio-growth');
  await choose(client, 'Standard');
  await answer(client, 'portfolio-type');
}

journey(
  'a new client has their savings managed, from the first question to both signatures',
  async (client) => {
    const { open, signIn, see, page, world } = client;
    await open();
    await signIn('noorhaddad');
    await see('home-screen-no-accounts-placeholder-open-account').click();
    await startApplication(client, 'Sorvest', 'TFSA');
    await see('oaa-offer-code-input').fill('SORV25');
    await press(client, /agree to the/);
    await press(client, 'Apply and continue');
    await tellAboutTheirMoney(client);
    await tellWhatTheyExpect(client);

    await page.getByText('Balanced portfolio').waitFor();
    await press(client, 'Historical performance');
    // What the years made of a deposit, for whoever uses no finger.
    const history = page.getByRole('slider', { name: 'Historical performance' });
    await history.press('ArrowRight');
    await page.getByText('January 01, 2021').waitFor();
    await page.getByRole('button', { name: 'Close' }).last().click();
    await answer(client, 'recommended-portfolio');

    await tellWhereTheyLive(client);
    await tellAboutTheirFamily(client);
    await see('oaa-phone-verification-card-cta').click();
    await enterCode(client);
    await next(client, 'oaa-email-verification');
    await tellAboutTheirWork(client);
    await tellAboutTheirTaxes(client);

    await press(client, 'Saving for retirement');
    await next(client, 'account-usage-purpose');
    await choose(client, 'Yes');
    await next(client, 'casl');
    await acceptAgreements(client);
    await press(client, 'Skip for now');
    await sign(client, 'Finish');
    await see('e-sign-screen-signed').waitFor();
    await sign(client, 'Finish', 'e-sign-screen-ima-not-signed');
    await see('e-sign-screen-ima-signed').waitFor();
    await press(client, 'Next');
    await see('oaa-account-selection-skip-button').click();
    await page.getByText('TFSA - 10000501').waitFor();

    const { accounts, profile } = world.users.get('noorhaddad') ?? {};
    const { portfolio } = accounts?.at(-1) ?? {};
    assert.equal(portfolio?.isSigned, true);
    assert.equal(portfolio?.riskLevel, 'Medium');
    assert.equal(profile?.money.netWorth, 232_000);
  },
);
