import type { Locator, Page } from 'playwright-core';

const MOST = 60;

/** Scrolls up and pulls until the page shows it, or no longer does. A busy page misses a pull. */
export async function pullUntil(
  page: Page,
  sign: Locator,
  state: 'visible' | 'detached' = 'visible',
) {
  const isReached = async () => (await sign.count()) > 0 === (state === 'visible');
  await page.mouse.move(200, 500);
  for (let pulls = 0; pulls < MOST && !(await isReached()); pulls += 1) {
    await page.mouse.wheel(0, -400);
    await page.waitForTimeout(250);
  }
  await sign.waitFor({ state });
}
