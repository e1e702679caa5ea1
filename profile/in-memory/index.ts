export type {
  AffiliationRecord,
  EmploymentInsider,
  EmploymentPep,
  EmploymentValues,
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
export {
  mockCustomerDateBirthRequest,
  mockCustomerDateBirthResponse,
  mockCustomerEmployment,
  mockCustomerFinancial,
  mockCustomerMaritalStatusRequest,
  mockCustomerMaritalStatusResponse,
  mockCustomerNameRequest,
  mockCustomerNameResponse,
  mockCustomerPersonal,
  mockCustomerResidentialAddressRequest,
  mockCustomerResidentialAddressResponse,
  mockCustomerTaxResidency,
  mockEmailValidateRequest,
  mockEmailValidateResponse,
  mockEmailVerifyRequest,
  mockEmailVerifyResponse,
  mockPersonBasicResponse,
  mockPhoneNumberValidateRequest,
  mockPhoneNumberValidateResponse,
  mockPhoneNumberVerifyRequest,
  mockPhoneNumberVerifyResponse,
} from './records.ts';
export { SourceOfIncome } from './sourceOfIncome.ts';
