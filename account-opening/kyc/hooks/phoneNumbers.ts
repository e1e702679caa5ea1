import { parsePhone } from '@tolvar/common-kit/phone-numbers';
import { CountryCodes, formatWithMask } from '@tolvar/design-system';
import { PHONE_FORMAT_MASK } from '@tolvar/profile';

const getPhoneCode = (countryCode: string) =>
  CountryCodes.get(countryCode.toLowerCase())?.phoneCode ?? '+1';

/** With its "+" and calling code. A number that begins with another country's code keeps it. */
export function getPhoneNumberWithCountryCode(countryCode: string, number: string) {
  // The digits alone don't tell: many numbers in India begin with its calling code.
  const phone = parsePhone(number, countryCode);
  if (phone?.isPossible()) return phone.number as string;

  const digits = number.replace(/\D/g, '');
  if (number.startsWith('+')) return `+${digits}`;
  const phoneCode = getPhoneCode(countryCode);
  return `+${digits}`.startsWith(phoneCode) ? `+${digits}` : phoneCode + digits;
}

export function getFormattedPhoneNumberWithCountryCode(countryCode: string, number: string) {
  const phoneCode = getPhoneCode(countryCode);
  const international = getPhoneNumberWithCountryCode(countryCode, number);
  const text = international.startsWith(phoneCode)
    ? international.slice(phoneCode.length)
    : international;
  return `${phoneCode} ${formatWithMask({ text, mask: PHONE_FORMAT_MASK }).masked}`;
}
