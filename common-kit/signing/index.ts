export { AcceptedChip } from './AcceptedChip';
export { SigningPage, type SigningPageProps } from './SigningPage';
export {
  E_SIGN_RETURN_URL,
  IMA_SIGN_RETURN_URL,
  readSigningDetails,
  type SigningDetails,
} from './signingReturn';
export { useSigningReport } from './useSigningReport';
