import { crashlyticsReport } from '@tolvar/common-kit';
import type { IdVerificationStorageAdapter } from '../storage/IdVerificationStorageAdapter';
import { IdVerificationState } from './IdVerificationState';

/** Leaves nothing of the client's pictures, nor of what was read from them. */
export async function clearVerification(storage: IdVerificationStorageAdapter) {
  IdVerificationState.resetIdVerification();
  try {
    await storage.clearStorage();
  } catch (error) {
    crashlyticsReport(error, '[Id Verification clear storage error]');
  }
}
