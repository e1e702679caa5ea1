export { IS_SMALL_DEVICE } from '@tolvar/design-system';
export {
  formatPhone,
  formatPhoneWithCountryCode,
  formatPhoneWithEmojiFlagAndPhoneCode,
  formatPhoneWithoutCountryCode,
  getInternationalNumber,
  getNationalNumber,
  getRegionCodeForInternationalNumber,
} from './phone';
