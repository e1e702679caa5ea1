export {
  agreementStatus,
  portfolioStatus,
  portfolioType,
  profileType,
  riskLevel,
} from './enumerations.ts';
