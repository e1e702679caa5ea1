import {
  getDialledNumber,
  getNationalNumber,
  getRegionCodeForInternationalNumber,
} from '@tolvar/profile/sections';

const DEFAULT_COUNTRY_ID = 'ca';

export type EmployerPhone = { number: string; countryCode: string };

/** From the firm's record to the field. */
export function getPhoneData(text?: string | null): EmployerPhone {
  const stored = text ?? '';
  // The app saves a calling code without its plus sign, and a blank behind it.
  const international = /^\d+ \d+$/.test(stored) ? `+${stored}` : stored;
  const region = getRegionCodeForInternationalNumber(international);
  return region
    ? { number: getNationalNumber(international) ?? '', countryCode: region.toLowerCase() }
    : { number: stored, countryCode: DEFAULT_COUNTRY_ID };
}

export const toInternationalPhoneNumber = ({ number, countryCode }: EmployerPhone) =>
  getDialledNumber(number, countryCode);
