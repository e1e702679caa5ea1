export { EmploymentLegalQuestionsScreen } from './legal/EmploymentLegalQuestionsScreen';
export { EmployerLegalDetails } from './legal-details/EmployerLegalDetails';
export { EmploymentAddressScreen } from './work/EmploymentAddressScreen';
export { EmploymentDetailsScreen } from './work/EmploymentDetailsScreen';
export { EmploymentStatusScreen } from './work/EmploymentStatusScreen';
export { SourceOfIncomeScreen } from './work/SourceOfIncomeScreen';
