import { useSyncExternalStore } from 'react';

function onChange(handler: () => void) {
  window.addEventListener('online', handler);
  window.addEventListener('offline', handler);
  return () => {
    window.removeEventListener('online', handler);
    window.removeEventListener('offline', handler);
  };
}

export function useNetwork() {
  const isOffline = useSyncExternalStore(onChange, () => !navigator.onLine);
  return { isDisconnected: isOffline, isOffline };
}
