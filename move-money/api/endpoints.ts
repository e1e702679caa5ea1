export const REST_ENDPOINTS = {
  ACCOUNT_ONBOARDING: '/v1/account-onboarding',
  ACCOUNT_BALANCES_V2: '/v2/brokerage-accounts-balances',
  REFERENCE_DATA: '/v1/reference-data',
  WITHDRAWALS: '/v1/withdrawals',
  ACCOUNT_DEPOSITS: '/v3/brokerage-account-deposits',
  DOCUMENT_CENTER: '/v1/document-centre',
} as const;
