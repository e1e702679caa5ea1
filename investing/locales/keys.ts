import { nameTexts } from '@tolvar/common-kit/translation';
import { LINE_OF_BUSINESS } from '../model/constants';
import { en } from './en';

export { t, textOf } from '@tolvar/common-kit/translation';

export const LOCALES = nameTexts(en, `${LINE_OF_BUSINESS}:`);
