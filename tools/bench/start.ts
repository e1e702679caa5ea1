import type { Browser, Page } from 'playwright-core';
import { openSlowedPage, timeUntilVisible } from './browser.ts';
import { type Figure, median } from './report.ts';

const ROUNDS = 3;

async function measure(browser: Browser, origin: string, testID: string) {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const { page, close } = await openSlowedPage(browser);
    times.push(await timeUntilVisible(page, testID, () => page.goto(origin)));
    await close();
  }
  return median(times);
}

export async function measureStart(
  browser: Browser,
  origin: string,
  emptyOrigin: string,
): Promise<Figure[]> {
  const value = await measure(browser, origin, 'get-started-action');
  const floor = await measure(browser, emptyOrigin, 'ready');
  return [{ name: 'From the address to the first screen', value, floor, unit: 'ms' }];
}

export async function toSignIn(page: Page, origin: string) {
  await page.goto(origin);
  await page.getByTestId('get-started-action').click();
  await page.getByTestId('log-in-title-box').click();
  await page.getByTestId('sign-in-screen').filter({ visible: true }).first().waitFor();
}
