import axios, { type AxiosInstance } from 'axios';

/** For packages that get their client from whoever hosts them. */
export class ApiClientHolder {
  instance: AxiosInstance = axios.create();

  setInstance(client: AxiosInstance) {
    this.instance = client;
    return this;
  }
}
