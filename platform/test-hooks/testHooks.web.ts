declare global {
  interface Window {
    __phone?: Record<string, unknown>;
  }
}

/** What a test has set before the page loaded holds from the start. */
export function exposeToTests(name: string, hook: object) {
  Object.assign(hook, window.__phone?.[name]);
  window.__phone = { ...window.__phone, [name]: hook };
}
