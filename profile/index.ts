export { HttpClient, HttpClientResponse } from '@tolvar/app';
export { profileLocales } from './locales/profile';
export { profileScreensLocales } from './locales/screens';
export { DocumentNumber } from './model/DocumentNumber';
export {
  type AffiliationRecord,
  type EmploymentInsider,
  type EmploymentPep,
  type EmploymentRecord,
  type EmploymentValues,
  UNAFFILIATED,
} from './model/employment';
export {
  CodeVerificationErrorEnum,
  EmploymentType,
  MaritalStatus as MaritalStatusType,
  MaritalStatus as MaritalStatusTypes,
  ProfileContexts,
} from './model/enumerations';
export type { PersonalProfile, ProfileAddress, ProfilePhone } from './model/personal';
export { ProfileRoute } from './model/routes';
export type {
  CanadaTax,
  OtherTaxJurisdiction,
  TaxResidencyRecord,
  USTax,
} from './model/taxResidency';
export { ProfileProvider } from './ProfileProvider';
export { AnnualReviewProvider, useAnnualReviewContext } from './review/AnnualReviewProvider';
export { AnnualReviewState } from './review/annualReviewState';
export { KYCStatus, Section } from './review/model';
export { ProfileStatus } from './review/ProfileStatus';
export { useAnnualReviewNavigation } from './review/useAnnualReviewNavigation';
export { CustomerProfileLookupsService } from './services/CustomerProfileLookupsService';
export { CustomerProfileService } from './services/CustomerProfileService';
export { FinancialProfileService } from './services/FinancialProfileService';
export {
  CountriesLookupsCollection,
  EmploymentTypesLookupsCollection,
  JobTitlesCollection,
  Lookup,
  LookupsCollection,
  ProvicesLookupsCollection,
  RolesLookupsCollection,
  SourceOfIncomeLookupsCollection,
  StreetDirectionsLookupsCollection,
  StreetTypesLookupsCollection,
} from './services/lookups';
export { useProfileContext } from './services/ProfileContext';
export { SecuritiesService } from './services/SecuritiesService';
export { TaxResidencyProfileService } from './services/TaxResidencyProfileService';
export {
  ThrowCustomerProfileLookupsService,
  ThrowCustomerProfileService,
  ThrowEmploymentProfileService,
  ThrowFinancialProfileService,
  ThrowReferenceDataService,
  ThrowSecuritiesService,
  ThrowTaxResidencyProfileService,
} from './services/throwServices';
export { updateAffiliations } from './services/updateAffiliations';
export {
  fetchAddressLookups,
  fetchCountriesLookup,
  fetchEmploymentInformationLookups,
  fetchEmploymentTypesLookup,
  fetchInsiderRolesLookup,
  fetchInternationalPhoneReasonsLookup,
  fetchLookups,
  fetchMaritalStatusLookup,
  fetchMarketExchangesLookups,
  fetchPhoneBlackListedCountriesLookup,
} from './store/fetchLookups';
export {
  fetchEmploymentProfile,
  fetchFinancialProfile,
  fetchPersonalProfile,
  fetchProfile,
  fetchTaxResidencyProfile,
  setShowPhoneVerificationMethodsModal,
  setShowTaxResidentialDialog,
} from './store/fetchProfile';
export { ProfileLookupState } from './store/ProfileLookupState';
export { ProfileState } from './store/ProfileState';
export { PHONE_FORMAT_MASK } from './utils/phoneMasks';
