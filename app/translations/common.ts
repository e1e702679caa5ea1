import { commonTexts } from '@tolvar/common-kit/translation';

export const commonLocales = { en: commonTexts };
