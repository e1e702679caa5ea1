import { maybe } from '@tolvar/common-kit/requests';
import { array, boolean, fallback, type InferOutput, object, string } from 'valibot';

const consent = object({
  status: string(),
  purpose: string(),
  source: fallback(string(), ''),
  consentDate: fallback(string(), ''),
  shouldRequestConsent: maybe(boolean()),
});

export type ConsentFields = InferOutput<typeof consent>;

export const consentsReply = array(consent);
