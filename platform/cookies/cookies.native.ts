import CookieManager from '@react-native-cookies/cookies';
import { IS_IOS } from '../os/os';
import type { Cookie } from '.';

/** The web view's cookies, those that no page may read included. */
export const getCookies = (url: string): Promise<Record<string, Cookie>> =>
  CookieManager.get(url, IS_IOS);

export async function setCookie(url: string, cookie: Cookie) {
  await CookieManager.set(url, cookie, IS_IOS);
}

export async function clearCookies() {
  await CookieManager.clearAll(IS_IOS);
}
