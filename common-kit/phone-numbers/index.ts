import {
  type CountryCode,
  isSupportedCountry,
  type PhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js';
import metadata from 'libphonenumber-js/min/metadata';

export type { NumberFormat, PhoneNumber } from 'libphonenumber-js';

/** The library knows regions in capitals only. */
function toRegion(countryCode?: string | null): CountryCode | undefined {
  const region = countryCode?.toUpperCase() ?? '';
  return isSupportedCountry(region) ? region : undefined;
}

/** A number with its "+", or one of the country. */
export const parsePhone = (number: string, countryCode?: string | null): PhoneNumber | undefined =>
  parsePhoneNumberFromString(number.trim(), {
    defaultCountry: toRegion(countryCode),
    extract: false,
  });

/**
 * While a number is typed, countries that share its calling code can't be told apart yet: it is
 * taken for one of the largest, in North America for one of Canada.
 */
export const findCountry = ({ country, countryCallingCode: code }: PhoneNumber) =>
  country ?? (code === '1' ? 'CA' : metadata.country_calling_codes[code]?.[0]);
