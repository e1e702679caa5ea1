import { type Edit, findChange } from '../../text/useRewriting';
import type { Country } from '../country-picker/countries';
import type { Mask } from '../masked-input/mask';

type Field = { before: string; mask?: Mask; country: Pick<Country, 'phoneCode'> };

const NORTH_AMERICA = '+1';

const toDigits = (text: string) => text.replace(/\D/g, '');

export function hasOtherCallingCode(text: string, { phoneCode }: Field['country']) {
  const digits = toDigits(text);
  return /^\s*\+/.test(text) && digits !== '' && !digits.startsWith(toDigits(phoneCode));
}

/**
 * A pasted or filled-in number may bring its country's calling code, which stands beside the field
 * already. Only a "+" or too many digits tell it: some national numbers begin with the same ones.
 * None does in North America, where it is dropped as soon as it is typed. A number with another
 * country's code is not taken: cut to this country's length it could be somebody else's.
 */
export function dropCallingCode(edit: Edit, { before, mask, country }: Field): Edit {
  const { text, cursor } = edit;
  if (hasOtherCallingCode(text, country)) return { text: before, cursor: before.length };
  if (country.phoneCode === NORTH_AMERICA) {
    const national = text.replace(/^\D*1/, '');
    return { text: national, cursor: Math.max(cursor - text.length + national.length, 0) };
  }
  const { from, inserted } = findChange(before, edit);
  const isAppended = before !== '' && from === before.length;
  if (inserted.length < 2 || cursor < text.length || isAppended) return edit;

  const digits = toDigits(text);
  const places = mask?.filter((entry) => typeof entry !== 'string').length ?? Infinity;
  const isInternational = /^\s*\+/.test(text) || digits.length > places;
  const pattern = new RegExp(`^\\D*${[...toDigits(country.phoneCode)].join('\\D*')}`);
  const national = isInternational ? text.replace(pattern, '') : text;
  return { text: national, cursor: national.length };
}
