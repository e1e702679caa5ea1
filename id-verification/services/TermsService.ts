import { type Callbacks, tellOutcome } from './callbacks';
import type { IdVerificationHttpClient } from './IdVerificationHttpClient';

export class TermsService {
  private readonly client: IdVerificationHttpClient;
  private readonly baseUrl: string;

  constructor(client: IdVerificationHttpClient, baseUrl: string) {
    this.client = client;
    this.baseUrl = baseUrl;
  }

  acceptPassportTerms(documentId: string, callbacks: Callbacks) {
    const document = `${this.baseUrl}/v1/customer-verifications/identity/documents/${encodeURIComponent(documentId)}`;
    const path = `${document}/passport-terms-acceptance`;
    return tellOutcome(() => this.client.request({ method: 'put', path }), callbacks);
  }
}
