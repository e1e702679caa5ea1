import type { AxiosInstance, AxiosRequestConfig } from 'axios';
import { HttpClientResponse } from './HttpClientResponse';

type RequestArguments = Omit<AxiosRequestConfig, 'url'> & { path: string };

/** What every service class sends its requests through. */
export class HttpClient {
  private readonly client: AxiosInstance;

  constructor(client: AxiosInstance) {
    this.client = client;
  }

  async request({ path, ...options }: RequestArguments) {
    const { status, data } = await this.client.request({ ...options, url: path });
    return new HttpClientResponse(status, data);
  }
}
