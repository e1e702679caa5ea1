import type { EmploymentType } from './enumerations';
import type { ProfileAddress, Told } from './personal';

/** With a securities dealer or an exchange. */
export type AffiliationRecord = Told<{
  isAffiliated: boolean;
  affiliationFirmName: string;
  /** A row of the market exchanges, whose codes are numbers. */
  affiliationExchangeID: number | string;
}>;

export type PoliticallyExposedPerson = Told<{
  isPoliticallyExposed: boolean;
  politicallyExposedName: string;
  politicallyExposedReason: string;
  politicallyExposedSourceOfFunds: string;
  politicallyExposedSourceOfWealth: string;
}>;

export type EmploymentPep = Told<{
  isPoliticallyExposed: boolean;
  politicallyExposedPersons: PoliticallyExposedPerson[];
}>;

export type InsiderPosition = Told<{
  insiderSymbol: string;
  insiderRole: string;
  isInsider: boolean;
  insiderCusip: string;
  insiderCompany: string;
}>;

export type EmploymentInsider = Told<{ isInsider: boolean; insidersList: InsiderPosition[] }>;

/** Where the money of a client without employment comes from; "Other" has his own words. */
export type IncomeSource = Told<{ name: string; value: string }>;

export type Employer = Told<{
  employmentType: EmploymentType;
  employerName: string;
  jobTitle: string;
  typeOfBusiness: string;
  workPhoneNumber: string;
  employerAddress: ProfileAddress;
  incomeSource: IncomeSource;
}>;

export type SecurityBrokerRequest = {
  employmentAffiliation?: AffiliationRecord | null;
  employmentSpouseAffiliation?: AffiliationRecord | null;
};

export type EmploymentRecord = Employer &
  SecurityBrokerRequest & {
    employmentPep?: EmploymentPep | null;
    employmentInsider?: EmploymentInsider | null;
  };

export type EmploymentProfile = {
  profile: EmploymentRecord;
  /** Only the parts that the firm still reviews. */
  pendingProfile?: EmploymentRecord | null;
};
