import { accountApplicationType } from './en/accountApplicationType';
import { accountDetails } from './en/accountDetails';
import { common } from './en/common';
import { complianceRegulations } from './en/complianceRegulations';
import { contactCentre } from './en/contactCentre';
import { drawers } from './en/drawers';
import { error } from './en/error';
import { loading } from './en/loading';
import { menu } from './en/menu';
import { modals } from './en/modals';

export const investingOaaLocales = {
  en: {
    accountApplicationType,
    accountDetails,
    common,
    complianceRegulations,
    contactCentre,
    drawers,
    error,
    loading,
    menu,
    modals,
  },
};
