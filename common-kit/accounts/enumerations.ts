/** The accounts service's own words: each value travels, each name is what the code uses. */

export const accountType = {
  Individual: 'Individual',
  Joint: 'Joint',
  InformalTrust: 'InformalTrust',
  Corporation: 'Corporation',
  InvestmentClub: 'InvestmentClub',
  FormalTrust: 'FormalTrust',
  Partnership: 'Partnership',
  SoleProprietorship: 'SoleProprietorship',
  Family: 'Family',
  JointAndInformalTrust: 'JointAndInformalTrust',
  Institution: 'Institution',
} as const;

export const accountProductType = {
  SD: 'SD',
  SORV: 'SORV',
} as const;

export const productType = { ...accountProductType, ALL: 'ALL' } as const;

export const accountDetailType = {
  IndividualCash: 'INDIVIDUAL_CASH',
  RSP: 'RSP',
  Cash: 'Cash',
  Margin: 'Margin',
  TFSA: 'TFSA',
  FHSA: 'FHSA',
  LockedInRRSP: 'LockedInRRSP',
  LIRA: 'LIRA',
  SpousalRRSP: 'SpousalRRSP',
  RRSP: 'RRSP',
  LIF: 'LIF',
  LockedInRIF: 'LockedInRIF',
  SpousalRIF: 'SpousalRIF',
  RIF: 'RIF',
  RRIF: 'RRIF',
  PRIF: 'PRIF',
  RESP: 'RESP',
  FamilyRESP: 'FamilyRESP',
  FX_CFD: 'FX&CFD',
  FXDelivery: 'FXDelivery',
  IndividualMargin: 'INDIVIDUAL_MARGIN',
  SORV_TFSA: 'SORV_TFSA',
  SORV_FHSA: 'SORV_FHSA',
  SORV_RSP: 'SORV_RSP',
  SORV_IndividualCash: 'SORV_INDIVIDUAL_CASH',
} as const;

export const accountStatus = {
  Abandoned: 'Abandoned',
  AbandonedByBrimvel: 'AbandonedByBrimvel',
  Approved: 'Approved',
  Closed: 'Closed',
  Complete: 'Complete',
  Frozen: 'Frozen',
  InProgress: 'InProgress',
  OnHold: 'OnHold',
  PartialDocsRecvd: 'PartialDocsRecvd',
  PendingApproval: 'PendingApproval',
  Purged: 'Purged',
  Submitted: 'Submitted',
  Suspended: 'Suspended',
  TradingIDAssigned: 'TradingIDAssigned',
} as const;

/** What the entry that stands for all accounts has as its status. */
export const allAccountsAccountStatus = 'Unknown';

/** What an application shows as its status where it takes the place of an account. */
export const pendingApplicationStatus = 'PendingApplication';

export const accountPlatformStatus = {
  Unknown: 'Unknown',
  Active: 'Active',
  UnAllocated: 'UnAllocated',
  SuspendedClosed: 'SuspendedClosed',
  LiquidateOnly: 'LiquidateOnly',
  Closed: 'Closed',
  SuspendedViewOnly: 'SuspendedViewOnly',
} as const;

export const accountsAndApplicationsType = {
  Questionnaire: 'questionnaire',
  Application: 'application',
  Account: 'account',
} as const;

export const applicationsSource = {
  Unknown: 'unknown',
  FrenchFlow: 'french_flow',
  GuidedForms: 'guided_forms',
  TolvarMobile: 'tolvar_mobile',
  CustomerPortal: 'customer_portal',
} as const;

export const frozenSuspendedStatuses: readonly string[] = ['Frozen', 'Suspended'];

export const notPendingStatuses: readonly string[] = [
  allAccountsAccountStatus,
  'Abandoned',
  'AbandonedByBrimvel',
  'Purged',
  'TradingIDAssigned',
  'Complete',
  ...frozenSuspendedStatuses,
];

export const completeOrFrozenStatuses: readonly string[] = ['Complete', ...frozenSuspendedStatuses];

export const holdStatuses: readonly string[] = ['OnHold'];

export const pendingStatuses: readonly string[] = [
  'Submitted',
  'PartialDocsRecvd',
  'PendingApproval',
  'Approved',
];

export const pendingAndHoldStatuses: readonly string[] = [...holdStatuses, ...pendingStatuses];
