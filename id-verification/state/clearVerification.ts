import { clearPictures } from '../storage/clearPictures';
import type { IdVerificationStorageAdapter } from '../storage/IdVerificationStorageAdapter';
import { IdVerificationState } from './IdVerificationState';

/** Leaves nothing of the client's pictures, nor of what was read from them. */
export function clearVerification(storage: IdVerificationStorageAdapter) {
  IdVerificationState.resetIdVerification();
  return clearPictures(storage);
}
