export { IdentityVerificationChoiceScreen } from './IdentityVerificationChoiceScreen';
