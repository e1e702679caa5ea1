import { nameTexts } from '@tolvar/common-kit/translation';
import { agreementsLocales } from './agreements';
import { maintenanceLocales } from './maintenance';
import { menuLocales } from './menu';
import { welcomeLocales } from './welcome';

export { t, textOf } from '@tolvar/common-kit/translation';

/** The shell's own texts. */
export const engineTexts = {
  menu: menuLocales.en,
  maintenance: maintenanceLocales.en,
  welcome: welcomeLocales.en,
  agreements: agreementsLocales.en,
};

export const LOCALES = nameTexts(engineTexts, 'engine:');
