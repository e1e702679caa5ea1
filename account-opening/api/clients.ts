import { ApiClientHolder } from '@tolvar/app';

/** Whoever hosts the flow sets both before its first screen. */
export const oaaApiClient = new ApiClientHolder();
export const oaaApiClientWeb = new ApiClientHolder();
