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
