import { type Edit, findChange } from '../../text/useRewriting';
import type { Country } from '../country-picker/countries';
import type { Mask } from '../masked-input/mask';

type Field = { before: string; mask?: Mask; country: Pick<Country, 'phoneCode'> };

/**
 * A pasted or filled-in number may bring its country's calling code, which stands beside the field
 * already. Only a "+" or too many digits tell it: some national numbers begin with the same ones.
 */
export function dropCallingCode(edit: Edit, { before, mask, country }: Field): Edit {
  const { text, cursor } = edit;
  const { from, inserted } = findChange(before, edit);
  const isAppended = before !== '' && from === before.length;
  if (inserted.length < 2 || cursor < text.length || isAppended) return edit;

  const places = mask?.filter((entry) => typeof entry !== 'string').length ?? Infinity;
  const isInternational = /^\s*\+/.test(text) || text.replace(/\D/g, '').length > places;
  const code = [...country.phoneCode.replace(/\D/g, '')].join('\\D*');
  const national = isInternational ? text.replace(new RegExp(`^\\D*${code}`), '') : text;
  return { text: national, cursor: national.length };
}
