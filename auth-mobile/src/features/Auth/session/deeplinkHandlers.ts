type Listener = (address: string) => void;

const listeners = new Map<symbol, Listener>();

/** Watches every address with which the app is opened. Returns what ends the watch. */
export function addDeeplinkHandler(listener: Listener) {
  const key = Symbol();
  listeners.set(key, listener);
  return () => {
    listeners.delete(key);
  };
}

export function tellDeeplinkHandlers(address: string) {
  for (const listener of [...listeners.values()]) listener(address);
}
