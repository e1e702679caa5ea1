import { employmentTexts } from './employment';
import { expiryDateTexts } from './expiryDate';
import { learnMoreTexts, whyWeAskTexts } from './explanations';
import { financialTexts } from './financial';
import { personalTexts } from './personal';
import { taxResidencyTexts } from './taxResidency';

/** What the forms of the profile say, wherever they are shown. */
export const profileLocales = {
  en: {
    save: 'Save',
    saving: 'Saving',
    sending: 'Sending',
    listsFailed: 'We couldn’t load the choices.',
    TellUsMore: { remove: 'Remove' },
    personal: personalTexts,
    employment: employmentTexts,
    financial: financialTexts,
    taxResidency: taxResidencyTexts,
    learnMore: learnMoreTexts,
    whyWeAsk: whyWeAskTexts,
    expiryDate: expiryDateTexts,
  },
};
