export { IdentityVerificationSelectionScreen } from './IdentityVerificationSelectionScreen';
export { OaaIdVerificationStack } from './OaaIdVerificationStack';
