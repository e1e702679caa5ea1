import type { Page } from 'playwright-core';

type Place = { x: number; y: number };

/** A finger on the screen, which a browser may take for its own scrolling, unlike the mouse. */
export async function openFinger(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Place[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  /** Stays down until `lift`. */
  async function drag(from: Place, to: Place, { hold = 0 } = {}) {
    await send('touchStart', [from]);
    await page.waitForTimeout(hold);
    for (let step = 1; step <= 20; step += 1) {
      const at = (start: number, end: number) => start + ((end - start) * step) / 20;
      await send('touchMove', [{ x: at(from.x, to.x), y: at(from.y, to.y) }]);
      await page.waitForTimeout(16);
    }
  }
  const lift = () => send('touchEnd', []);
  return {
    drag,
    lift,
    async swipe(from: Place, to: Place) {
      await drag(from, to);
      await lift();
    },
  };
}
