import type { HttpClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { ProfileContexts } from '../model/enumerations';
import {
  type AnnualIncomeRequest,
  type FinancialProfile,
  financialProfile,
  type NetWorthRequest,
} from '../model/financial';
import { createProfileRequest, type ProfileRequest } from './request';

/** What the client earns and owns. */
export class FinancialProfileService {
  private readonly request: ProfileRequest;

  constructor(httpClient: HttpClient, profileContext: ProfileContexts = ProfileContexts.KYC) {
    this.request = createProfileRequest(httpClient, profileContext);
  }

  getFinancial(): Promise<FinancialProfile> {
    return read(this.request('get', '/financial'), financialProfile);
  }

  async updateAnnualIncome(request: AnnualIncomeRequest) {
    await this.request('patch', '/financial/annual-income', request);
  }

  async updateNetWorth(request: NetWorthRequest) {
    await this.request('patch', '/financial/networth', request);
  }
}
