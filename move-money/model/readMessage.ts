import { isRecord } from '@tolvar/common-kit';

/** What a page in a web view says; nothing for a text that is no record. */
export function readMessage(text: string) {
  try {
    const message: unknown = JSON.parse(text);
    return isRecord(message) ? message : undefined;
  } catch {
    return undefined;
  }
}
