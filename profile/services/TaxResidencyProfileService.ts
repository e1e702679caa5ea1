import type { HttpClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { ProfileContexts } from '../model/enumerations';
import {
  type CanadaTax,
  type CrsCertificationRequest,
  canadaResident,
  type OtherTaxJurisdiction,
  otherJurisdictions,
  type TaxResidencyRecord,
  taxResidencyProfile,
  type USTax,
  usTaxAnswer,
} from '../model/taxResidency';
import { type AtSending, createProfileRequest, type ProfileRequest } from './request';

const PATH = '/tax-residency';

/** Where the client pays taxes, and under which numbers. */
export class TaxResidencyProfileService {
  private readonly request: ProfileRequest;

  constructor(httpClient: HttpClient, profileContext: ProfileContexts = ProfileContexts.KYC) {
    this.request = createProfileRequest(httpClient, profileContext);
  }

  getTaxResidency() {
    return read(this.request('get', PATH), taxResidencyProfile);
  }

  async updateTaxResidency(request: TaxResidencyRecord) {
    await this.request('patch', PATH, request);
  }

  async updateCrsCertificationAccepted(request: CrsCertificationRequest) {
    await this.request('patch', `${PATH}/crs-certification-accepted`, request);
  }

  getCanadaResident() {
    return read(this.request('get', `${PATH}/canada-resident`), canadaResident);
  }

  async updateCanadaResident(request: CanadaTax) {
    await this.request('patch', `${PATH}/canada-resident`, request);
  }

  getUSTax() {
    return read(this.request('get', `${PATH}/us-tax`), usTaxAnswer);
  }

  async updateUSTax(request: AtSending<USTax>) {
    await this.request('patch', `${PATH}/us-tax`, request);
  }

  getOtherJurisdiction() {
    return read(this.request('get', `${PATH}/other-jurisdiction`), otherJurisdictions);
  }

  async updateOtherJurisdiction(request: OtherTaxJurisdiction[]) {
    await this.request('patch', `${PATH}/other-jurisdiction`, request);
  }
}
