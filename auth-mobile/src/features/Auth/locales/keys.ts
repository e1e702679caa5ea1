import { nameTexts } from '@tolvar/common-kit/translation';
import { settingsLocales } from '../securitySettings/settingsLocales';
import { authLocales } from '.';

export { t, textOf } from '@tolvar/common-kit/translation';

/** Of signing in, the second step and the menu in front of the app. */
export const LOCALES = nameTexts(authLocales.en, 'auth:');
/** Of the security settings. */
export const SETTINGS = nameTexts(settingsLocales.en, 'settings:');
