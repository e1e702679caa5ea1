import { nameTexts } from '@tolvar/common-kit/translation';
import { profileLocales } from './profile';
import { profileScreensLocales } from './screens';

export { t, textOf } from '@tolvar/common-kit/translation';

/** Of the forms. */
export const LOCALES = nameTexts(profileLocales.en, 'profile:');
/** Of the profile's own screens. */
export const SCREENS = nameTexts(profileScreensLocales.en, 'engine:profile');
