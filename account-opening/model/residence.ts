import { ApplicationType } from './application';

export const CANADA_COUNTRY_CODE = 'ca';
export const US_COUNTRY_CODE = 'us';
export const QUEBEC_PROVINCE_CODE = 'qc';

/** What is left of an address that can't be used for the account. */
export const CA_RESET_ADDRESS = { countryCode: CANADA_COUNTRY_CODE };

/** Self-directed accounts for people who live outside Canada. */
export const ALLOWED_SD_INTERNATIONAL_ACCOUNT_TYPE: readonly string[] = [
  ApplicationType.RRSP,
  ApplicationType.TFSA,
  ApplicationType.FHSA,
];

/** In years. */
export const MIN_AGE = 18;

type ResidenceAddress = { countryCode?: string | null; provinceCode?: string | null };

export const getCountryCode = (address?: ResidenceAddress | null) =>
  address?.countryCode?.toLowerCase() ?? '';

/** Exactly one of them is true. */
export function getCountryInfo(address?: ResidenceAddress | null) {
  const code = getCountryCode(address);
  const isEmpty = !code;
  const isUS = code === US_COUNTRY_CODE;
  const isCanada = code === CANADA_COUNTRY_CODE;
  return { isUS, isEmpty, isCanada, isInternational: !isEmpty && !isUS && !isCanada };
}

export const getProvinceCode = (address?: ResidenceAddress | null) =>
  address?.provinceCode?.toLowerCase() ?? '';

/** By the province alone, whatever the country. */
export const getProvinceInfo = (address?: ResidenceAddress | null) => ({
  isQuebec: getProvinceCode(address) === QUEBEC_PROVINCE_CODE,
});
