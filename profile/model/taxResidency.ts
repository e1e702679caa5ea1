import type { Told } from './personal';

export type CanadaTax = Told<{
  /** The last three digits, when it comes from the firm. */
  sin: string;
  consentToUseSIN: boolean;
  /** Only a temporary number has one. */
  sinExpiryDate: string;
  isTaxResident: boolean;
  isResident: boolean;
}>;

export type USTax = Told<{
  ssn: string;
  isBornInUS: boolean;
  isPersonUS: boolean;
  isRenouncedCitizenship: boolean;
}>;

export type OtherTaxJurisdiction = Told<{
  countryCode: string;
  tin: string;
  tinAbsentReasonCategory: string;
  tinAbsentReason: string;
}>;

export type TaxResidencyRecord = Told<{
  canada: CanadaTax;
  usa: USTax;
  otherTaxJurisdictions: OtherTaxJurisdiction[];
  crsCertificationAccepted: boolean;
}>;

export type TaxResidencyProfile = {
  profile: TaxResidencyRecord;
  pendingProfile?: TaxResidencyRecord | null;
};

export type CanadaResidentProfile = Told<{ profile: CanadaTax; pendingProfile: CanadaTax }>;

export type CrsCertificationRequest = { crsCertificationAccepted: boolean };
