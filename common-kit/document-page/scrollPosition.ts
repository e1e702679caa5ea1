export type ScrollPosition = { y: number; height: number; contentHeight: number };

/**
 * A phone reports scrolling alone, which never comes from a page that fits into the view. Under another
 * screen of a browser the frame keeps its height, but nothing is drawn in it: it would seem to fit.
 */
export const REPORT_SIZE = `(() => {
  const tell = () => window.ReactNativeWebView.postMessage(JSON.stringify({
    y: scrollY,
    height: document.body.getClientRects().length && innerHeight,
    contentHeight: document.documentElement.scrollHeight,
  }));
  addEventListener('resize', tell);
  new ResizeObserver(tell).observe(document.body);
  tell();
})(); true;`;

/** Nothing for any other message of the page, nor while the page isn't drawn. */
export function readPosition(text: string): ScrollPosition | undefined {
  let data: Record<string, unknown>;
  try {
    data = Object(JSON.parse(text));
  } catch {
    return undefined;
  }
  const { y, height, contentHeight } = data;
  const isPosition =
    typeof y === 'number' && typeof height === 'number' && typeof contentHeight === 'number';
  return isPosition && height > 0 ? { y, height, contentHeight } : undefined;
}
