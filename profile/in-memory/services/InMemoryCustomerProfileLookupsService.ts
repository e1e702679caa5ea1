import type { CustomerProfileLookupsService } from '../../services/CustomerProfileLookupsService';
import {
  CountriesLookupsCollection,
  EmploymentTypesLookupsCollection,
  LookupsCollection,
  ProvicesLookupsCollection,
  RolesLookupsCollection,
  SourceOfIncomeLookupsCollection,
  StreetDirectionsLookupsCollection,
  StreetTypesLookupsCollection,
} from '../../services/lookups';
import type { Operations } from '../../services/ProfileContext';
import {
  BusinessTypes,
  Countries,
  EmploymentTypes,
  InsiderRoles,
  InternationalPhoneReasons,
  MaritalStatuses,
  MarketExchange,
  PhoneBlackListedCountries,
  Provinces,
  SourceOfIncome,
  StreetDirections,
  StreetTypes,
} from '../index';
import { refuse } from './refuse';

export class InMemoryCustomerProfileLookupsService
  implements Operations<CustomerProfileLookupsService>
{
  constructor(
    private readonly maritalStatus = new LookupsCollection(MaritalStatuses),
    private readonly countries = new CountriesLookupsCollection(Countries),
    private readonly provinces = new ProvicesLookupsCollection(Provinces),
    private readonly streetTypes = new StreetTypesLookupsCollection(StreetTypes),
    private readonly streetDirections = new StreetDirectionsLookupsCollection(StreetDirections),
    private readonly internationalPhoneReason = new LookupsCollection(InternationalPhoneReasons),
    private readonly marketExchange = new LookupsCollection(MarketExchange),
    private readonly employmentTypes = new EmploymentTypesLookupsCollection(EmploymentTypes),
    private readonly businessTypes = new LookupsCollection(BusinessTypes),
    private readonly insiderRoles = new RolesLookupsCollection(InsiderRoles),
    private readonly phoneBlackListedCountries = new LookupsCollection(PhoneBlackListedCountries),
    private readonly sourceOfIncome = new SourceOfIncomeLookupsCollection(SourceOfIncome),
  ) {}

  getJobTitles = refuse;

  async getMaritalStatus() {
    return this.maritalStatus;
  }

  async getCountries() {
    return this.countries;
  }

  async getProvinces() {
    return this.provinces;
  }

  async getStreetTypes() {
    return this.streetTypes;
  }

  async getStreetDirections() {
    return this.streetDirections;
  }

  async getInternationalPhoneReasons() {
    return this.internationalPhoneReason;
  }

  async getMarketExchange() {
    return this.marketExchange;
  }

  async getEmploymentTypes() {
    return this.employmentTypes;
  }

  async getBusinessTypes() {
    return this.businessTypes;
  }

  async getInsiderRoles() {
    return this.insiderRoles;
  }

  async getPhoneBlackListedCountries() {
    return this.phoneBlackListedCountries;
  }

  async getSourceOfIncome() {
    return this.sourceOfIncome;
  }
}
