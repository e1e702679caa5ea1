import { HttpClient, type HttpClientResponse } from '@tolvar/app';
import { uuid } from '@tolvar/platform/random';

/** The app's client for its own servers. */
export type ApiClient = ConstructorParameters<typeof HttpClient>[0];

type RequestOptions = {
  method: 'get' | 'post' | 'put' | 'patch';
  /** The whole address. */
  path: string;
  data?: object;
  /** Every status is an answer, which the caller judges. */
  enableValidateStatus?: boolean;
  validateStatus?: (status: number) => boolean;
};

const TIMEOUT = 30_000;
/** For what carries pictures. */
const UPLOAD_TIMEOUT = 60_000;

const isAnyStatus = () => true;

export class IdVerificationHttpClient {
  private readonly client: HttpClient;
  /** Ties the requests of one verification together. */
  private correlationId = uuid();

  constructor(apiClient: ApiClient) {
    this.client = new HttpClient(apiClient);
  }

  request({ enableValidateStatus, validateStatus, ...options }: RequestOptions) {
    const rule = enableValidateStatus ? isAnyStatus : validateStatus;
    return this.client.request({
      ...options,
      // Named without a value, it would let every status pass.
      ...(rule && { validateStatus: rule }),
      timeout: options.data ? UPLOAD_TIMEOUT : TIMEOUT,
      headers: { 'X-Correlation-ID': this.correlationId },
    });
  }

  refreshCorrelationId() {
    this.correlationId = uuid();
  }
}

/** A success without a body is none for those who need what is in it. */
export function readBody<Body extends object>(response: HttpClientResponse, type: new () => Body) {
  if (!response.getRawData()) throw new Error('The reply is empty.');
  return response.getData(type);
}
