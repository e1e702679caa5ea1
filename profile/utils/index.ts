import { Dimensions } from 'react-native';

export {
  formatPhone,
  formatPhoneWithCountryCode,
  formatPhoneWithEmojiFlagAndPhoneCode,
  formatPhoneWithoutCountryCode,
  getInternationalNumber,
  getNationalNumber,
  getRegionCodeForInternationalNumber,
} from './phone';

const SMALL_HEIGHT = 600;

/** As the window is when the app starts. */
export const IS_SMALL_DEVICE = Dimensions.get('window').height <= SMALL_HEIGHT;
