export { ApiClientHolder } from './ApiClientHolder';
export { apiClient, apiClientWeb } from './apiClient';
export { applyAuthInterceptor, ejectAuthInterceptor } from './bearerToken';
export { HttpClient } from './HttpClient';
export { HttpClientResponse } from './HttpClientResponse';
export { withHeadStart } from './headStart';
