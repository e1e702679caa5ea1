import type {
  AffiliationRecord,
  EmploymentInsider,
  EmploymentPep,
  EmploymentRecord,
} from '@tolvar/profile';

/** The questions about a client's work that the law asks. They are named like their records. */
export const LegalField = {
  EmploymentAffiliation: 'employmentAffiliation',
  EmploymentSpouseAffiliation: 'employmentSpouseAffiliation',
  EmploymentPep: 'employmentPep',
  EmploymentInsider: 'employmentInsider',
} as const;
export type LegalField = (typeof LegalField)[keyof typeof LegalField];

const unaffiliated: AffiliationRecord = {
  isAffiliated: false,
  affiliationFirmName: null,
  affiliationExchangeID: null,
};

export const securityBrokerCleanupValues = {
  employmentAffiliation: unaffiliated,
  employmentSpouseAffiliation: unaffiliated,
};
export const insiderCleanupValues: EmploymentInsider = { isInsider: false };
export const pepCleanupValues: EmploymentPep = { isPoliticallyExposed: false };

export const getLegalValues = (profile?: EmploymentRecord): Record<LegalField, boolean> => ({
  employmentAffiliation: !!profile?.employmentAffiliation?.isAffiliated,
  employmentSpouseAffiliation: !!profile?.employmentSpouseAffiliation?.isAffiliated,
  employmentPep: !!profile?.employmentPep?.isPoliticallyExposed,
  employmentInsider: !!profile?.employmentInsider?.isInsider,
});
