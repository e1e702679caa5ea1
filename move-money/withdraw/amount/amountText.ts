import { readCommas } from '@tolvar/common-kit/forms';

const DECIMALS = 2;

/** What counts of a typed or pasted text: digits, and one point that may also come as a comma. */
export function cleanAmount(text: string) {
  const plain = readCommas(text).replace(/[^\d.]/g, '');
  const [whole = '', ...rest] = plain.split('.');
  return rest.length ? `${whole}.${rest.join('').slice(0, DECIMALS)}` : whole;
}

/** On the way to 5 cents. */
const isUnfinished = (text: string) => text === '.' || text === '.0';

/** Nothing can't be withdrawn, so a zero is no beginning either. */
export const isAmount = (text: string) => text === '' || isUnfinished(text) || Number(text) > 0;

/** What the screen opens with. An address can name any amount, so it counts as if it were pasted. */
export function getFirstAmount(given?: number) {
  const text = given ? cleanAmount(String(given)) : '';
  return isAmount(text) ? text : '';
}

/** 0 while there is no number yet. */
export const readAmount = (text: string) => Number(text) || 0;
