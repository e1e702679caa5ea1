import { LOCALES } from '../../locales/keys';

export const baseLocale = LOCALES.accountDetails.consentCommunications;

const screen = 'oaa-consent-communication-screen';

export const CONSENT_COMMUNICATION_SCREEN_ID = {
  LEARN_MORE: `${screen}-learn-more`,
  WHY_WE_ASK_DETAILS: `${screen}-why-we-ask-details`,
  UNDERSTAND_INFO: `${screen}-understand-info`,
  // The names of these two don't match what their boxes say.
  RECEIVING_SECURITY: `${screen}-receiving-security`,
  RECEIVING_MATERIALS: `${screen}-receiving-materials`,
  CASL: `${screen}-casl`,
  DISCLOSURE_OWNERSHIP: `${screen}-disclosure-ownership`,
} as const;
