import { addTexts, nameTexts } from '@tolvar/common-kit/translation';
import { en } from './en';
import { moveMoneyNamespace } from './namespace';

export { t, textOf } from '@tolvar/common-kit/translation';

addTexts(moveMoneyNamespace, en);

export const LOCALES = nameTexts(en, `${moveMoneyNamespace}:`);
