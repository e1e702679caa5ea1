import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookie } from '.';

/** An iPhone has two stores, of which the web view's is meant. Android has that one alone. */
const WEB_VIEW = { iosCookieStore: 'webKit' } as const;

/** The web view's cookies, those that no page may read included. */
export const getCookies = (url: string): Promise<Record<string, Cookie>> =>
  CookieManager.get(url, WEB_VIEW);

export async function setCookie(url: string, cookie: Cookie) {
  await CookieManager.set(url, cookie, WEB_VIEW);
}

export async function clearCookies() {
  await CookieManager.clearAll(WEB_VIEW);
}
