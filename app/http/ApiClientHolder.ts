import type { AxiosInstance } from 'axios';

/** For packages that get their client from whoever hosts them. */
export class ApiClientHolder {
  private client: AxiosInstance | undefined;

  get instance(): AxiosInstance {
    if (!this.client) throw new Error('No client was set.');
    return this.client;
  }

  setInstance(client: AxiosInstance) {
    this.client = client;
  }
}
