import { addTexts, nameTexts } from '@tolvar/common-kit/translation';
import { oaaLocalesNamespace } from '../model/namespace';
import { investingOaaLocales } from '.';

addTexts(oaaLocalesNamespace, investingOaaLocales.en);

export const LOCALES = nameTexts(investingOaaLocales.en, `${oaaLocalesNamespace}:`);
