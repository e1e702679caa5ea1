import chromium from '@sparticuz/chromium';
import { type Browser, chromium as driver } from 'playwright-core';

// The package's own arguments switch web security off, and mistakes with it would pass unseen.
const QUIET = [
  '--disable-gpu',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

/** The Chromium that came with the packages on Linux, else the Chrome of this computer. */
export async function openBrowser(options: { args?: string[] } = {}): Promise<Browser> {
  const isBundled = process.platform === 'linux' && process.arch === 'x64';
  return driver.launch({
    ...(isBundled ? { executablePath: await chromium.executablePath() } : { channel: 'chrome' }),
    headless: true,
    args: [...QUIET, ...(options.args ?? [])],
  });
}
