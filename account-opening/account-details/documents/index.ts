export { Agreements } from './Agreements';
export { LegacyAgreements } from './LegacyAgreements';
