import type { HttpClient } from '@tolvar/app';
import { ProfileContexts } from '../model/enumerations';
import type { AnnualIncomeRequest, FinancialProfile, NetWorthRequest } from '../model/financial';
import { createProfileRequest, type ProfileRequest, toProfile } from './request';

type Amount = number | string | null;
type FinancialReply = { profile: { [Name in keyof FinancialProfile['profile']]?: Amount } };

const toText = (amount: Amount | undefined) =>
  typeof amount === 'number' ? String(amount) : (amount ?? undefined);

const mapFinancialProfile = ({ profile, ...rest }: FinancialReply): FinancialProfile => ({
  ...rest,
  profile: {
    annualIncome: toText(profile.annualIncome),
    assets: toText(profile.assets),
    liabilities: toText(profile.liabilities),
    liquidAssets: toText(profile.liquidAssets),
    netWorth: toText(profile.netWorth),
  },
});

/** What the client earns and owns. */
export class FinancialProfileService {
  private readonly request: ProfileRequest;

  constructor(httpClient: HttpClient, profileContext: ProfileContexts = ProfileContexts.KYC) {
    this.request = createProfileRequest(httpClient, profileContext);
  }

  async getFinancial() {
    return mapFinancialProfile(toProfile<FinancialReply>(await this.request('get', '/financial')));
  }

  async updateAnnualIncome(request: AnnualIncomeRequest) {
    await this.request('patch', '/financial/annual-income', request);
  }

  async updateNetWorth(request: NetWorthRequest) {
    await this.request('patch', '/financial/networth', request);
  }
}
