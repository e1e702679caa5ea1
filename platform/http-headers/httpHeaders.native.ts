import type { AxiosInstance } from 'axios';

/** A phone sends every header as it is. */
export function carryHeaders(_client: AxiosInstance) {}
