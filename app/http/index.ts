export { ApiClientHolder } from './ApiClientHolder';
export { apiClient, apiClientWeb } from './apiClient';
export { applyAuthInterceptor, ejectAuthInterceptor } from './bearerToken';
export { HttpClient, type RequestArguments } from './HttpClient';
export { HttpClientResponse, type RecordType, toInstance, toInstances } from './HttpClientResponse';
