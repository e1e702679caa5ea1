import type { HttpClient } from '@tolvar/app';
import { ProfileContexts } from '../model/enumerations';
import type {
  CanadaResidentProfile,
  CanadaTax,
  CrsCertificationRequest,
  OtherTaxJurisdiction,
  TaxResidencyProfile,
  TaxResidencyRecord,
  USTax,
} from '../model/taxResidency';
import { createProfileRequest, type ProfileRequest, toList, toProfile, toRecord } from './request';

const PATH = '/tax-residency';

/**
 * Where the client pays taxes, and under which numbers. One who was not asked yet has no record of
 * an answer, and that is no failure.
 */
export class TaxResidencyProfileService {
  private readonly request: ProfileRequest;

  constructor(httpClient: HttpClient, profileContext: ProfileContexts = ProfileContexts.KYC) {
    this.request = createProfileRequest(httpClient, profileContext);
  }

  async getTaxResidency() {
    return toProfile<TaxResidencyProfile>(await this.request('get', PATH));
  }

  async updateTaxResidency(request: TaxResidencyRecord) {
    await this.request('patch', PATH, request);
  }

  async updateCrsCertificationAccepted(request: CrsCertificationRequest) {
    await this.request('patch', `${PATH}/crs-certification-accepted`, request);
  }

  async getCanadaResident() {
    return toRecord<CanadaResidentProfile>(await this.request('get', `${PATH}/canada-resident`));
  }

  async updateCanadaResident(request: CanadaTax) {
    await this.request('patch', `${PATH}/canada-resident`, request);
  }

  async getUSTax() {
    return toRecord<USTax>((await this.request('get', `${PATH}/us-tax`)) ?? {});
  }

  async updateUSTax(request: USTax) {
    await this.request('patch', `${PATH}/us-tax`, request);
  }

  async getOtherJurisdiction() {
    const jurisdictions = await this.request('get', `${PATH}/other-jurisdiction`);
    return toList<OtherTaxJurisdiction>(jurisdictions ?? []);
  }

  async updateOtherJurisdiction(request: OtherTaxJurisdiction[]) {
    await this.request('patch', `${PATH}/other-jurisdiction`, request);
  }
}
