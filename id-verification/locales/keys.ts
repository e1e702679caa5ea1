import { nameTexts } from '@tolvar/common-kit/translation';
import { idVerificationLocales } from '.';

export const LOCALES = nameTexts(idVerificationLocales.en, 'idVerification:');
