import type { HttpClient } from '@tolvar/app';
import { ProfileContexts } from '../model/enumerations';
import {
  CountriesLookupsCollection,
  EmploymentTypesLookupsCollection,
  type JobTitle,
  JobTitlesCollection,
  type LookupRow,
  LookupsCollection,
  MaritalStatusLookupsCollection,
  ProvicesLookupsCollection,
  RolesLookupsCollection,
  SourceOfIncomeLookupsCollection,
  StreetDirectionsLookupsCollection,
  StreetTypesLookupsCollection,
} from './lookups';
import { getContextHeaders, toList } from './request';

/** The lists from which the client chooses. */
export class CustomerProfileLookupsService {
  private readonly httpClient: HttpClient;
  private readonly profileContext: ProfileContexts;

  constructor(httpClient: HttpClient, profileContext: ProfileContexts = ProfileContexts.KYC) {
    this.httpClient = httpClient;
    this.profileContext = profileContext;
  }

  async getMaritalStatus() {
    return new MaritalStatusLookupsCollection(await this.fetchRows('marital-statuses'));
  }

  async getCountries() {
    return new CountriesLookupsCollection(await this.fetchRows('countries'));
  }

  async getProvinces() {
    return new ProvicesLookupsCollection(await this.fetchRows('provinces'));
  }

  async getStreetTypes() {
    return new StreetTypesLookupsCollection(await this.fetchRows('street-types'));
  }

  async getStreetDirections() {
    return new StreetDirectionsLookupsCollection(await this.fetchRows('street-directions'));
  }

  async getInternationalPhoneReasons() {
    return new LookupsCollection(await this.fetchRows('international-phone-reasons'));
  }

  async getMarketExchange() {
    return new LookupsCollection(await this.fetchRows('market-exchange'));
  }

  async getJobTitles(title: string) {
    const params = { title, limit: 10 };
    const titles = await this.fetchList<JobTitle>('/v1/reference-data/job-titles', params);
    return new JobTitlesCollection(titles);
  }

  async getEmploymentTypes() {
    return new EmploymentTypesLookupsCollection(await this.fetchRows('employment-types'));
  }

  async getBusinessTypes() {
    return new LookupsCollection(await this.fetchRows('business-types'));
  }

  async getInsiderRoles() {
    return new RolesLookupsCollection(await this.fetchRows('insider-roles'));
  }

  async getSourceOfIncome() {
    return new SourceOfIncomeLookupsCollection(await this.fetchRows('source-of-income'));
  }

  async getPhoneBlackListedCountries() {
    return new LookupsCollection(await this.fetchRows('phone-black-listed-countries'));
  }

  private fetchRows(list: string) {
    return this.fetchList<LookupRow>(`/v1/customers/lookup/${list}`);
  }

  private async fetchList<Row>(path: string, params?: object) {
    const headers = getContextHeaders(this.profileContext);
    const response = await this.httpClient.request({ method: 'get', path, params, headers });
    return toList<Row>(response.getRawData());
  }
}
