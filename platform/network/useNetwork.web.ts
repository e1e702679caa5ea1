import { useSyncExternalStore } from 'react';
import { onConnection } from './onConnection.web';

export function useNetwork() {
  const isOffline = useSyncExternalStore(onConnection, () => !navigator.onLine);
  return { isDisconnected: isOffline, isOffline };
}
