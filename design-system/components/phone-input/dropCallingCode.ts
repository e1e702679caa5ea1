import { type Edit, findChange } from '../../text/useRewriting';
import type { Country } from '../country-picker/countries';
import type { Mask } from '../masked-input/mask';

type Field = { before: string; mask?: Mask; country: Pick<Country, 'phoneCode'> };

const NORTH_AMERICA = '+1';

/**
 * A pasted or filled-in number may bring its country's calling code, which stands beside the field
 * already. Only a "+" or too many digits tell it: some national numbers begin with the same ones.
 * None does in North America, where it is dropped as soon as it is typed.
 */
export function dropCallingCode(edit: Edit, { before, mask, country }: Field): Edit {
  const { text, cursor } = edit;
  if (country.phoneCode === NORTH_AMERICA) {
    const national = text.replace(/^\D*1/, '');
    return { text: national, cursor: Math.max(cursor - text.length + national.length, 0) };
  }
  const { from, inserted } = findChange(before, edit);
  const isAppended = before !== '' && from === before.length;
  if (inserted.length < 2 || cursor < text.length || isAppended) return edit;

  const places = mask?.filter((entry) => typeof entry !== 'string').length ?? Infinity;
  const isInternational = /^\s*\+/.test(text) || text.replace(/\D/g, '').length > places;
  const code = [...country.phoneCode.replace(/\D/g, '')].join('\\D*');
  const national = isInternational ? text.replace(new RegExp(`^\\D*${code}`), '') : text;
  return { text: national, cursor: national.length };
}
