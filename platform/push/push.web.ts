import { exposeToTests } from '../test-hooks/testHooks';
import type { PushMessage } from '.';

type Handler = (message: PushMessage) => void;

const received = new Set<Handler>();
const opened = new Set<Handler>();

const subscribe = (handlers: Set<Handler>) => (handler: Handler) => {
  handlers.add(handler);
  return () => {
    handlers.delete(handler);
  };
};

/** No token, so a browser registers with nobody. */
export const getPushToken = async () => '';
export const getStartMessage = async (): Promise<PushMessage | null> => null;
export const onMessage = subscribe(received);
export const onOpened = subscribe(opened);

exposeToTests('push', (message: PushMessage, isOpened = false) => {
  for (const handler of isOpened ? opened : received) handler(message);
});
