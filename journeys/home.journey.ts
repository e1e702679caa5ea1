import assert from 'node:assert/strict';
import { type Client, journey } from './support/journey.ts';

const SELECTOR = 'home-screen-bottom-sheet-account-selector-button-account-selection';

const drag = async ({ page }: Client, from: number, to: number, { hold = 0 } = {}) => {
  await page.mouse.move(from, 300);
  await page.mouse.down();
  await page.waitForTimeout(hold);
  await page.mouse.move(to, 300, { steps: 10 });
};

journey(
  'a client goes through the accounts, and sees today’s prices after a pull',
  async (client) => {
    const { open, signIn, see, page, world } = client;
    const total = (text: string) => see('home-total-equity').getByText(text).waitFor();
    await open();
    await signIn('averyplain');
    await total('$50,000.00');

    await drag(client, 300, 60);
    await page.mouse.up();
    await see(SELECTOR).getByText('TFSA').waitFor();
    await total('$15,000.00');
    world.trade('ZQRA', 80);
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, -400);
    await see('home-total-equity').getByText('$15,000.00').waitFor({ state: 'detached' });

    await see(SELECTOR).click();
    await page.getByText('Margin - 10000002').click();
    await see(SELECTOR).getByText('Margin').waitFor();
    await total('$2');
    await page.getByText('Your accounts').waitFor({ state: 'hidden' });

    // The chart follows a finger that has rested, and the accounts stay where they are.
    const today = await see('home-total-equity').textContent();
    await drag(client, 300, 60, { hold: 400 });
    await page.getByText(/^On /).filter({ visible: true }).first().waitFor();
    assert.notEqual(await see('home-total-equity').textContent(), today);
    await page.mouse.up();
    await total(today ?? '');
    await see(SELECTOR).getByText('Margin').waitFor();
  },
);
