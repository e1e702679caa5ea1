import type { HttpClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { ProfileContexts } from '../model/enumerations';
import {
  CountriesLookupsCollection,
  EmploymentTypesLookupsCollection,
  JobTitlesCollection,
  LookupsCollection,
  MaritalStatusLookupsCollection,
  ProvicesLookupsCollection,
  RolesLookupsCollection,
  SourceOfIncomeLookupsCollection,
  StreetDirectionsLookupsCollection,
  StreetTypesLookupsCollection,
} from './lookups';
import { jobTitles, lookupRows } from './replies';
import { getContextHeaders } from './request';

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
    const reply = this.ask('/v1/reference-data/job-titles', { title, limit: 10 });
    return new JobTitlesCollection(await read(reply, jobTitles));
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
    return read(this.ask(`/v1/customers/lookup/${list}`), lookupRows);
  }

  private ask(path: string, params?: object) {
    const headers = getContextHeaders(this.profileContext);
    return this.httpClient.request({ method: 'get', path, params, headers });
  }
}
