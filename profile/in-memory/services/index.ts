export { InMemoryCustomerProfileLookupsService } from './InMemoryCustomerProfileLookupsService';
export { InMemoryCustomerProfileService } from './InMemoryCustomerProfileService';
export { InMemoryEmploymentProfileService } from './InMemoryEmploymentProfileService';
export { InMemoryFinancialService } from './InMemoryFinancialService';
export { InMemoryTaxResidencyProfileService } from './InMemoryTaxResidencyProfileService';
