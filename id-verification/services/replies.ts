import { listOf } from '@tolvar/common-kit/requests';
import { boolean, fallback, object, optional, string, unknown } from 'valibot';

const text = fallback(string(), '');

export const documentTypes = listOf(
  object({ type: string(), requiredPictures: optional(unknown()) }),
);

export const upload = object({ documentId: text });

export const requirements = object({ selfies: text, kycComparison: text });

/** Whether the client has to correct something hangs on it, so nothing of it is made up. */
export const comparison = object({
  id: string(),
  extractedData: object({ firstName: text, lastName: text, dateOfBirth: text }),
  mismatchData: object({ firstName: boolean(), lastName: boolean(), dateOfBirth: boolean() }),
});
