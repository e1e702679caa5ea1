export type {
  AffiliationRecord,
  Employer,
  EmploymentInsider,
  EmploymentPep,
} from '../model/employment';
export type {
  CustomerName,
  MaritalStatusRecord,
  PersonalRecord,
  ProfileAddress,
  ProfilePhone,
} from '../model/personal';
export type { CanadaTax, OtherTaxJurisdiction, USTax } from '../model/taxResidency';
export { Countries } from './countries.ts';
export {
  BusinessTypes,
  EmploymentTypes,
  InsiderRoles,
  InternationalPhoneReasons,
  JobTitles,
  MaritalStatuses,
  StreetDirections,
  StreetTypes,
} from './lookups.ts';
export { MarketExchange } from './marketExchange.ts';
export { PhoneBlackListedCountries } from './phoneBlackList.ts';
export { Provinces } from './provinces.ts';
export { SourceOfIncome } from './sourceOfIncome.ts';
