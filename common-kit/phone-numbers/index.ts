import {
  type CountryCode,
  isSupportedCountry,
  type PhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js';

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
