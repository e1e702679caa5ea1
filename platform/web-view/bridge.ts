/** What a page tells the frame around it. */
export type BridgeEvent =
  | { wv: 1; event: 'start'; url: string }
  | { wv: 1; event: 'end'; url: string; status?: number }
  /** A pressed link: the frame decides whether it may be followed. */
  | { wv: 1; event: 'request'; url: string; navigationType: 'click' }
  /** An address that a phone would open with an app. */
  | { wv: 1; event: 'external'; url: string }
  | { wv: 1; event: 'scroll'; y: number; height: number; contentHeight: number }
  | { wv: 1; event: 'message'; text: string };

export const isBridgeEvent = (data: unknown): data is BridgeEvent =>
  typeof data === 'object' && data !== null && 'wv' in data && data.wv === 1 && 'event' in data;

/** For documents that come as text; pages of the server bring their own. */
export const HTML_BRIDGE = `<script>(() => {
  const tell = (event) => parent.postMessage({ wv: 1, ...event }, '*');
  window.ReactNativeWebView = { postMessage: (text) => tell({ event: 'message', text: String(text) }) };
  const scrolled = () => tell({ event: 'scroll', y: scrollY, height: innerHeight, contentHeight: document.documentElement.scrollHeight });
  addEventListener('scroll', scrolled, { passive: true });
  addEventListener('load', scrolled);
})();</script>`;
