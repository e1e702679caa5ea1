import { useSyncExternalStore } from 'react';

function onChange(handler: () => void) {
  window.addEventListener('online', handler);
  window.addEventListener('offline', handler);
  return () => {
    window.removeEventListener('online', handler);
    window.removeEventListener('offline', handler);
  };
}

export const useNetwork = () => ({
  isOffline: useSyncExternalStore(onChange, () => !navigator.onLine),
});
