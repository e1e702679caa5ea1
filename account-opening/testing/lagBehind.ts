import { apiClient } from '@tolvar/app';

/**
 * From now on the firm answers reads of this address as it does the first time, whatever is saved.
 * Returns a function that ends this.
 */
export function lagBehind(address: string) {
  let former: unknown;
  const { response } = apiClient.interceptors;
  const id = response.use((reply) => {
    if (reply.config.method !== 'get' || !reply.config.url?.endsWith(address)) return reply;
    former ??= reply.data;
    return { ...reply, data: former };
  });
  return () => response.eject(id);
}
