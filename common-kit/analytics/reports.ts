import { recordError } from '@tolvar/platform/crash-reports';
import { addEvent } from '@tolvar/platform/monitoring';

type Failure = { message?: unknown; response?: { status?: number } };

/** A failure that the client need not hear of. Its words and status go out, never a request or reply. */
export function crashlyticsReport(error: unknown, tag: string) {
  const { message, response } = (typeof error === 'object' && error ? error : {}) as Failure;
  // A parser quotes what it could not read, which may be a reply or what the app has stored.
  const words = error instanceof SyntaxError ? error.name : String(message ?? error);
  recordError({ tag, message: withoutQueries(words), status: response?.status });
}

/** An address keeps its place and loses what follows: codes and tokens travel there. */
const withoutQueries = (words: string) => words.replace(/(\w:\/\/[^\s?#'"]*)[?#][^\s'"]*/g, '$1');

export function sendDDEvent(name: string) {
  addEvent(name).catch(() => undefined);
}
