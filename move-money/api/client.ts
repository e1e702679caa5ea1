import { ApiClientHolder } from '@tolvar/app';
import { carryHeaders } from '@tolvar/platform/http-headers';
import axios from 'axios';
import { SECOND } from '../model/constants';

class MoveMoneyApiClient extends ApiClientHolder {
  getApiClientUrl(path = '') {
    return `${this.instance.defaults.baseURL ?? ''}${path}`;
  }
}

/** Whoever hosts the package sets it before its first screen. */
export const moveMoneyApiClient = new MoveMoneyApiClient();

/** For the service that checks who holds a card. It is not the firm's, so it gets none of its headers. */
export const tdsApiClient = axios.create({
  timeout: 10 * SECOND,
  headers: { 'Content-Type': 'application/json' },
});
carryHeaders(tdsApiClient);
