export function onConnection(handler: (isDisconnected: boolean) => void) {
  const hear = () => handler(!navigator.onLine);
  hear();
  window.addEventListener('online', hear);
  window.addEventListener('offline', hear);
  return () => {
    window.removeEventListener('online', hear);
    window.removeEventListener('offline', hear);
  };
}
