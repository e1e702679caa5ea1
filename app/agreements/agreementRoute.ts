export const AgreementRoute = {
  PrivacyAgreement: 'PrivacyAgreement',
  CASLAgreement: 'CASLAgreement',
} as const;
