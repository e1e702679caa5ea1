import type { ProfileServices } from '../services/ProfileContext';
import { ProfileState } from './ProfileState';

type Basic = Pick<ProfileServices['customerProfileService'], 'getBasic'>;
type Employer = Pick<ProfileServices['employmentProfileService'], 'getEmployer'>;
type Financial = Pick<ProfileServices['financialProfileService'], 'getFinancial'>;
type TaxResidency = Pick<ProfileServices['taxResidencyProfileService'], 'getTaxResidency'>;

/** All of it or nothing: a profile with holes would look like one with questions open. */
export async function fetchProfile(
  customerProfileService: Basic,
  employmentProfileService: Employer,
  financialProfileService: Financial,
  taxResidencyProfileService: TaxResidency,
) {
  const [personal, employment, financial, taxResidency] = await Promise.all([
    customerProfileService.getBasic(),
    employmentProfileService.getEmployer(),
    financialProfileService.getFinancial(),
    taxResidencyProfileService.getTaxResidency(),
  ]);
  ProfileState.setPersonalProfile(personal);
  ProfileState.setEmploymentProfile(employment);
  ProfileState.setFinancialProfile(financial);
  ProfileState.setTaxResidencyProfile(taxResidency);
}

export async function fetchPersonalProfile(service: Basic) {
  ProfileState.setPersonalProfile(await service.getBasic());
}

export async function fetchEmploymentProfile(service: Employer) {
  ProfileState.setEmploymentProfile(await service.getEmployer());
}

export async function fetchFinancialProfile(service: Financial) {
  ProfileState.setFinancialProfile(await service.getFinancial());
}

export async function fetchTaxResidencyProfile(service: TaxResidency) {
  ProfileState.setTaxResidencyProfile(await service.getTaxResidency());
}

export const { setShowPhoneVerificationMethodsModal, setShowTaxResidentialDialog } = ProfileState;
