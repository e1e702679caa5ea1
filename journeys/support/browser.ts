import { type Browser, chromium } from 'playwright-core';
import { getBundledBrowser } from './bundledBrowser.ts';

// The package's own arguments switch web security off, and mistakes with it would pass unseen.
const QUIET = [
  '--disable-gpu',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

/** The Chromium that came with the packages on Linux, else the Chrome of this computer. */
export const findBrowser = async () =>
  process.platform === 'linux' && process.arch === 'x64'
    ? await getBundledBrowser()
    : { channel: 'chrome' };

export const openBrowser = async (options: { args?: string[] } = {}): Promise<Browser> =>
  chromium.launch({
    ...(await findBrowser()),
    headless: true,
    args: [...QUIET, ...(options.args ?? [])],
  });
