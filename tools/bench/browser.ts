import type { Browser, CDPSession, Page } from 'playwright-core';

export type Slowed = { page: Page; session: CDPSession; close: () => Promise<void> };

/** A fresh phone-sized page whose processor is as slow as a cheap phone's. */
export async function openSlowedPage(browser: Browser, factor = 4): Promise<Slowed> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: factor });
  return { page, session, close: () => context.close() };
}

export async function timeUntilVisible(page: Page, testID: string, act: () => Promise<unknown>) {
  const started = performance.now();
  await act();
  await page.getByTestId(testID).filter({ visible: true }).first().waitFor({ timeout: 60_000 });
  return performance.now() - started;
}

export async function memoryInMegabytes(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}
