export { TaxLegalQuestionsScreen } from './legal/TaxLegalQuestionsScreen';
export { LegalQuestionsDetails } from './legal-details/LegalQuestionsDetails';
export { TaxResidencyAskSinScreen } from './residency/TaxResidencyAskSinScreen';
export { TaxResidencyInputSinScreen } from './residency/TaxResidencyInputSinScreen';
export { TaxResidencyScreen } from './residency/TaxResidencyScreen';
