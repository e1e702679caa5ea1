const SITE = 'https://www.brimvel.example';

/** Outside addresses and numbers. Reserved names, until the firm gives its own. */
export const LINKS = {
  accountSelection: `${SITE}/accounts`,
  supportUrl: `${SITE}/support/chat`,
  supportPhoneNumber: '18005550100',
  newAccountPhoneNumber: '18005550101',
  newAccountEmail: 'newaccounts@brimvel.example',
  shareFeedback: `${SITE}/feedback`,
  learn: `${SITE}/learn`,
  legalAgreementUrl: `${SITE}/legal/service-agreement`,
  caslConsentUrl: `${SITE}/legal/casl`,
  privacyUrl: `${SITE}/legal/privacy`,
} as const;
