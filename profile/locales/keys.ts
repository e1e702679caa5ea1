import { nameTexts } from '@tolvar/common-kit/translation';
import { engineProfileLocales } from './engineProfile';
import { profileLocales } from './profile';

export { t, textOf } from '@tolvar/common-kit/translation';

/** Of the forms. */
export const LOCALES = nameTexts(profileLocales.en, 'profile:');
/** Of the profile's own screens. */
export const SCREENS = nameTexts(engineProfileLocales.en, 'engine:profile');
