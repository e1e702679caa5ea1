import { crashlyticsReport } from '@tolvar/common-kit';

type Handler = () => void;

const handlers = new Set<Handler>();
let ended = 0;

/** How many sessions have ended. What was begun under another count belongs to another client. */
export const getSession = () => ended;

/** Whatever holds something of a client empties itself here, where it is created. */
export function onSignedOut(handler: Handler) {
  handlers.add(handler);
  return () => {
    handlers.delete(handler);
  };
}

/** Called at the change from signed in to signed out, and nowhere else. */
export function endSession() {
  ended += 1;
  for (const handler of handlers) {
    try {
      handler();
    } catch (error) {
      // The others still have to forget the client.
      crashlyticsReport(error, '[Session.end]');
    }
  }
}
