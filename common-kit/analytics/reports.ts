import { recordError } from '@tolvar/platform/crash-reports';
import { addEvent } from '@tolvar/platform/monitoring';

type Failure = { message?: unknown; response?: { status?: number } };

/** A failure that the client need not hear of. Its words and status go out, never a request or reply. */
export function crashlyticsReport(error: unknown, tag: string) {
  const { message, response } = (typeof error === 'object' && error ? error : {}) as Failure;
  recordError({ tag, message: String(message ?? error), status: response?.status });
}

export function sendDDEvent(name: string) {
  addEvent(name).catch(() => undefined);
}
