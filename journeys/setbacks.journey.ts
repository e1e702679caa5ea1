import assert from 'node:assert/strict';
import {
  acceptAgreements,
  answerQuestions,
  enterCode,
  next,
  press,
  startApplication,
  tellAboutTheirMoney,
  tellAboutTheirTaxes,
  tellAboutTheirWork,
  tellWhereTheyLive,
  tellWhoTheyAre,
} from './support/application.ts';
import { type Client, journey } from './support/journey.ts';
import { answer, answerAboutTheirMoney, answerWhatTheyExpect } from './support/questionnaire.ts';

async function beginApplication(client: Client, product: 'Self-directed' | 'Sorvest') {
  await client.open();
  await client.signIn('noorhaddad');
  await client.see('home-screen-no-accounts-placeholder-open-account').click();
  await startApplication(client, product, 'TFSA');
  await client.see('oaa-offer-code-skip-button').click();
}

async function proveAddress(client: Client) {
  await client.see('oaa-phone-verification-card-cta').click();
  await enterCode(client);
  await next(client, 'oaa-email-verification');
}

/** From the first question to the last that can be answered anew. */
const WAYS = {
  async 'Self-directed'(client: Client) {
    await tellWhoTheyAre(client);
    await proveAddress(client);
    await tellAboutTheirWork(client);
    await tellAboutTheirMoney(client);
    await tellAboutTheirTaxes(client);
    await press(client, 'General investing');
    await answerQuestions(client);
    await acceptAgreements(client);
  },
  async Sorvest(client: Client) {
    await answerAboutTheirMoney(client);
    await answerWhatTheyExpect(client);
    await answer(client, 'recommended-portfolio');
    await tellWhereTheyLive(client);
  },
};

/** Their answers are sent with those of the next screen, or were sent before. */
const NOTHING_TO_SAVE = {
  'Self-directed': [
    'marital-status-screen',
    'oaa-phone-verification',
    'oaa-email-verification',
    'employment-status-screen',
    'employment-details-screen',
    'tax-residency-screen',
    'tax-residency-sin-number-screen',
  ],
  Sorvest: [],
};

/** What stands on the screen in front. */
const readAnswers = ({ page }: Client) =>
  page
    .locator('input, textarea, [role=radio], [role=checkbox]')
    .and(page.locator(':not([inert] *)'))
    .evaluateAll((fields) =>
      fields.map((field) => field.getAttribute('aria-checked') ?? Object(field).value),
    );

/** They say nothing of a failed save, and wait for another try. */
const SILENT = ['purpose-questionnaire', 'agreements'];

/** Keeps a list of the screens that had nothing to save. */
function failAtFirst(client: Client, savedNothing: string[]) {
  const { page, world, see } = client;
  const beforeNext = async (route: string) => {
    const given = await readAnswers(client);
    const error = see('oaa-api-vitality-gate-id-title');
    const another = see(new RegExp(`^(?!${route}-box).*-box-scroll-view$`));
    const outcome = SILENT.includes(route)
      ? page.waitForResponse((response) => response.status() === 500)
      : error.or(another).first().waitFor();
    world.trouble({ at: 'P', status: 500 });
    await see(`${route}-box-next-button`).click();
    await outcome;
    world.mend();
    if (await another.isVisible()) {
      savedNothing.push(route);
      return false;
    }
    if (!SILENT.includes(route)) await page.getByRole('button', { name: 'Close' }).last().click();
    await see(`${route}-box-next-button`).waitFor();
    assert.deepEqual(await readAnswers(client), given, route);
    return true;
  };
  return { ...client, beforeNext };
}

const PERSONAL = 'residential-address-screen';
const WORK = 'employment-status-screen';
const TAXES = 'tax-residency-screen';
const ACCOUNT = 'account-usage-purpose';
const QUESTIONS = 'date-of-birth-questionnaire';

/** Where the client goes on who has left at a screen, for those that aren't named, at the same. */
const GOES_ON_AT: Partial<Record<string, string>> = {
  'dob-birth-screen': PERSONAL,
  'marital-status-screen': PERSONAL,
  'spouses-information': PERSONAL,
  'oaa-phone-verification': 'oaa-email-verification',
  'oaa-email-verification': WORK,
  'employment-details-screen': WORK,
  'employment-address-screen': WORK,
  // These answers are saved as soon as they are given.
  'employment-legal-questions-screen': 'annual-income-screen',
  'net-worth-screen': 'annual-income-screen',
  'tax-residency-sin-number-screen': TAXES,
  'tax-residency-input-sin-screen': TAXES,
  'tax-legal-questions-screen': TAXES,
  'account-trade-options': ACCOUNT,
  'consent-communications': ACCOUNT,
  'security-holder-materials': ACCOUNT,
  agreements: ACCOUNT,
};

/** At every screen, as if the client had left the first phone there. */
async function goOnElsewhere(client: Client) {
  const other = await client.takeAnotherPhone();
  const { see } = other;
  await other.open();
  await other.signIn('noorhaddad');
  const beforeNext = async (route: string) => {
    const isQuestion = route.endsWith('-questionnaire') && !route.startsWith('recommended');
    await see('pending-application-view-continue').click();
    const place = isQuestion ? QUESTIONS : (GOES_ON_AT[route] ?? route);
    await see(`${place}-box-scroll-view`).waitFor();
    await see('header-more-button-trigger').click();
    await see('header-save-for-later-button').click();
    await see('save-and-finish-later-modal-ok-button').click();
    return true;
  };
  return { ...client, beforeNext };
}

for (const product of ['Self-directed', 'Sorvest'] as const) {
  journey(
    `${product}: a firm that can't save an answer keeps the client where they are`,
    async (client) => {
      await beginApplication(client, product);
      const savedNothing: string[] = [];
      await WAYS[product](failAtFirst(client, savedNothing));
      assert.deepEqual(savedNothing, NOTHING_TO_SAVE[product]);
    },
    { expectedErrors: /500/ },
  );

  journey(`${product}: a client can go on from every screen with another phone`, async (client) => {
    await beginApplication(client, product);
    await WAYS[product](await goOnElsewhere(client));
  });
}
