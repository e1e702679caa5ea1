import { closeInApp, openAnywhere, openPage } from './openers';
import type { PageOptions } from './PageOptions';

export type { PageOptions };
export { closeInApp };

// Other schemes run scripts or reach files.
const SAFE = /^(https?|mailto|tel|sms|market|itms-apps|trelmo|tolvarmobile|korvane)[:]/i;

const isSafeUrl = (url: string) => SAFE.test(url.trim());

const refuse = () => {
  throw new Error("Addresses of this kind can't be opened.");
};

/** Leaves the app for whatever the phone opens the address with. */
export async function openOutside(url: string) {
  await openAnywhere(isSafeUrl(url) ? url : refuse());
}

/** A page on top of the app. Resolves once the client is back. */
export async function openInApp(url: string, options?: PageOptions) {
  await openPage(/^https?:/i.test(url) ? url : refuse(), options);
}

export const isValidUrl = async (url: string) => isSafeUrl(url);

const digits = (number: string) => number.replace(/[^\d+*#,;]/g, '');

export const callPhone = (number: string) => openOutside(`tel:${digits(number)}`);
export const sendText = (number: string) => openOutside(`sms:${digits(number)}`);
export const sendMail = (address: string) => openOutside(`mailto:${encodeURI(address)}`);
