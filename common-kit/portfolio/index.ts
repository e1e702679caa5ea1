export { isPortfolioImaSignAvailable } from './agreement.ts';
export {
  agreementStatus,
  portfolioStatus,
  portfolioType,
  profileType,
  riskLevel,
} from './enumerations.ts';
export { getSriPortfolioType } from './names.ts';
