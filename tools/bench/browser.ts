import type { Browser, CDPSession, Page } from 'playwright-core';
import type { Figure } from './report.ts';

type Slowed = { page: Page; session: CDPSession; close: () => Promise<void> };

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

const LONG_FRAME = 50;

/** How smoothly the page is drawn while the client does something. */
export async function measureFrames(page: Page, doing: string, act: () => Promise<void>) {
  await page.evaluate(() => {
    const frames: number[] = [];
    let last = performance.now();
    const note = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    Object.assign(globalThis, { frames });
  });
  await act();
  const frames = await page.evaluate(() => (globalThis as unknown as { frames: number[] }).frames);
  const long = frames.filter((frame) => frame > LONG_FRAME);
  return [
    { name: `Longest frame through ${doing}`, value: Math.max(...frames), unit: 'ms' },
    { name: `Frames over ${LONG_FRAME} ms`, value: long.length, unit: '' },
  ] satisfies Figure[];
}
