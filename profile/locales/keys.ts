import { nameTexts } from '@tolvar/common-kit/translation';
import { profileLocales } from './profile';

export const LOCALES = nameTexts(profileLocales.en, 'profile:');
