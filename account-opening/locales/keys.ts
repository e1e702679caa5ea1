import { nameTexts } from '@tolvar/common-kit/translation';
import { oaaLocalesNamespace } from '../model/namespace';
import { investingOaaLocales } from '.';

export const LOCALES = nameTexts(investingOaaLocales.en, `${oaaLocalesNamespace}:`);
