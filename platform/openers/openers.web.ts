import { buildSettings } from '../build-settings';
import { openAddress } from '../opened-links/openedLinks';
import { recordEvent } from '../test-hooks';
import type { PageOptions } from './PageOptions';

const POLL = 300;

let page: Window | null = null;

function open(url: string) {
  recordEvent('openers', 'open', { url });
  // With "noopener" the answer is always null, and a blocked window can't be told from an open one.
  const opened = window.open(toReachable(url), '_blank');
  if (!opened) throw new Error('The browser did not open the page.');
  opened.opener = null;
  return opened;
}

/** Names under "example" lead nowhere; the development server says what would be there. */
function toReachable(url: string) {
  const { standInUrl } = buildSettings;
  const isReserved = /^https?:\/\/[^/?#]+\.example(?![^/?#:])/i.test(url);
  return standInUrl && isReserved ? `${standInUrl}?for=${encodeURIComponent(url)}` : url;
}

export async function openAnywhere(url: string) {
  if (/^https?:/i.test(url)) open(url);
  else if (/^(trelmo|tolvarmobile):/i.test(url)) openAddress(url);
  else if (/^(mailto|tel|sms):/i.test(url)) {
    recordEvent('openers', 'open', { url });
    window.location.assign(url);
  } else throw new Error('A browser knows no other apps.');
}

export async function openPage(url: string, _?: PageOptions) {
  const opened = open(url);
  page = opened;
  await new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!opened.closed) return;
      clearInterval(timer);
      resolve();
    }, POLL);
  });
}

export const closeInApp = () => page?.close();
