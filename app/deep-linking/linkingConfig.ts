import { getStartAddress, onAddress } from '@tolvar/platform/opened-links';
import { openLink } from './DeepLinking';

export const linkingConfig = { prefixes: ['trelmo://', 'tolvarmobile://'] };

function openAddress(address?: string | null) {
  const isOurs = linkingConfig.prefixes.some((prefix) => address?.toLowerCase().startsWith(prefix));
  if (address && isOurs) openLink(address);
}

/**
 * Takes the addresses with which others open the app. The navigation container gets none of them: it
 * would make screens of them by itself, and in a browser of the page's own address too.
 */
export function listenToAddresses() {
  const unsubscribe = onAddress(openAddress);
  getStartAddress().then(openAddress, () => undefined);
  return unsubscribe;
}
