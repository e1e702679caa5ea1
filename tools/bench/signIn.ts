import type { Browser, Page } from 'playwright-core';
import { openSlowedPage, timeFromPress } from './browser.ts';
import { type Figure, median } from './report.ts';

const ROUNDS = 7;
/** Nobody types a password faster, and the app gets itself ready meanwhile. */
const TYPING = 1500;

/** From the welcome to the home. Tells how long the client waited for their total after the press. */
export async function signIn(page: Page, origin: string, userId: string) {
  const see = (testID: string) => page.getByTestId(testID).filter({ visible: true }).first();
  await page.goto(origin);
  await see('get-started-action').click();
  await see('log-in-title-box').click();
  await see('sign-in-screen').fill(userId);
  await see('sign-in-screen-password').fill('Maple-2468');
  await page.waitForTimeout(TYPING);
  return timeFromPress(page, () => see('sign-in-screen-submit').click(), 'home-total-equity');
}

export async function measureSignIn(browser: Browser, origin: string): Promise<Figure[]> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const { page, close } = await openSlowedPage(browser);
    times.push(await signIn(page, origin, 'twelveaccounts'));
    await close();
  }
  return [{ name: 'From "Log in" to the total on screen', value: median(times), unit: 'ms' }];
}
