declare global {
  interface Window {
    __phone?: Record<string, unknown>;
  }
}

export function exposeToTests(name: string, hook: unknown) {
  window.__phone = { ...window.__phone, [name]: hook };
}
