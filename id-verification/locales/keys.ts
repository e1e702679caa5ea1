import { nameTexts } from '@tolvar/common-kit/translation';
import { idVerificationLocales } from '.';

export { t, textOf } from '@tolvar/common-kit/translation';

export const LOCALES = nameTexts(idVerificationLocales.en, 'idVerification:');
