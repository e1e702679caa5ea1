import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './support/journey.ts';

const WAYS: [string, (page: Page) => Promise<unknown>][] = [
  ['Escape', (page) => page.keyboard.press('Escape')],
  ['the browser’s back button', (page) => page.evaluate('history.back()')],
];

for (const [name, press] of WAYS) {
  journey(`${name} closes one thing at a time`, async ({ open, signIn, see, page }) => {
    const back = () => press(page);
    const menu = see('engine-drawer-content-log-out');
    await open();
    await signIn('averyplain');
    await see('home-screen-drawer').click();
    await see('engine-drawer-content-settings-icon-button').click();
    await page.getByText('Colour theme').click();
    await page.getByText('Choose how the app looks').waitFor();
    await back();
    await see('engine-settings-screen-settings-tab-general').click();
    await back();

    await menu.click();
    await page.getByRole('dialog').waitFor();
    await back();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    assert.ok(await menu.isVisible());
    await back();
    await see('home-total-equity').click({ trial: true });
  });
}
