export { CustomerProfileLookupsService } from './CustomerProfileLookupsService';
export { CustomerProfileService } from './CustomerProfileService';
export { FinancialProfileService } from './FinancialProfileService';
export { SecuritiesService } from './SecuritiesService';
export { TaxResidencyProfileService } from './TaxResidencyProfileService';
export {
  ThrowCustomerProfileLookupsService,
  ThrowCustomerProfileService,
  ThrowEmploymentProfileService,
  ThrowFinancialProfileService,
  ThrowReferenceDataService,
  ThrowSecuritiesService,
  ThrowTaxResidencyProfileService,
} from './throwServices';
