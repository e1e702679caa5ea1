export { CaptureLayer } from './CaptureLayer';
export { MisnapIdVerificationAdapter } from './MisnapIdVerificationAdapter';
export {
  type CapturedPicture,
  type IdCaptureResult,
  IdVerificationCaptureErrors,
  IdVerificationError,
  IdVerificationStatus,
} from './result';
