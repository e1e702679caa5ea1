import type { HttpClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { securities } from './replies';

export class Security {
  readonly symbol: string;
  readonly description: string;

  constructor({ symbol, description }: Pick<Security, 'symbol' | 'description'>) {
    this.symbol = symbol;
    this.description = description;
  }

  get company() {
    return this.description;
  }
}

export class SecurityCollection {
  readonly securities: readonly Security[];

  constructor(securities: readonly Security[]) {
    this.securities = securities;
  }

  toOptions() {
    return this.securities.map(({ symbol, description }) => ({
      label: symbol,
      description,
      value: symbol,
    }));
  }
}

/** Finds the company of which a client is an insider. */
export class SecuritiesService {
  private readonly httpClient: HttpClient;

  constructor(httpClient: HttpClient) {
    this.httpClient = httpClient;
  }

  async getSecurities(pattern: string) {
    const reply = this.httpClient.request({
      method: 'get',
      path: 'v1/securities/',
      params: { pattern, limit: 20, 'sort-by': '-marketCapitalization', 'have-options': 0 },
    });
    const found = await read(reply, securities);
    return new SecurityCollection(found.map((security) => new Security(security)));
  }
}
