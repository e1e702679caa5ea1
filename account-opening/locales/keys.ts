import { addTexts, nameTexts } from '@tolvar/common-kit/translation';
import { oaaLocalesNamespace } from '../model/namespace';
import { investingOaaLocales } from '.';

export { t, textOf } from '@tolvar/common-kit/translation';

addTexts(oaaLocalesNamespace, investingOaaLocales.en);

export const LOCALES = nameTexts(investingOaaLocales.en, `${oaaLocalesNamespace}:`);
