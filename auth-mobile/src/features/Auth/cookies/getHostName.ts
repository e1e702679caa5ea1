import { parseAddress } from '@tolvar/platform/opened-links';

export const getHostName = (url: string) =>
  parseAddress(url).host.toLowerCase().replace(/:\d+$/, '');
