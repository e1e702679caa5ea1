import { accountApplicationType } from './en/accountApplicationType';
import { accountDetails } from './en/accountDetails';
import { addFunds } from './en/addFunds';
import { casl } from './en/casl';
import { common } from './en/common';
import { complianceRegulations } from './en/complianceRegulations';
import { contactCentre } from './en/contactCentre';
import { documentsManager } from './en/documentsManager';
import { drawers } from './en/drawers';
import { error } from './en/error';
import { idVerification } from './en/idVerification';
import { loading } from './en/loading';
import { menu } from './en/menu';
import { modals } from './en/modals';
import { pendingAccount } from './en/pendingAccount';
import { pendingApplication } from './en/pendingApplication';
import { portfolioQuestionnaire } from './en/portfolioQuestionnaire';
import { prompt } from './en/prompt';
import { userProfile } from './en/userProfile';

export const investingOaaLocales = {
  en: {
    accountApplicationType,
    accountDetails,
    addFunds,
    casl,
    common,
    complianceRegulations,
    contactCentre,
    documentsManager,
    drawers,
    error,
    idVerification,
    loading,
    menu,
    modals,
    pendingAccount,
    pendingApplication,
    portfolioQuestionnaire,
    prompt,
    userProfile,
  },
};
