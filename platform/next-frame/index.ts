import { onTouch } from './touches';

export { touchListeners } from './touches';

/**
 * For the work of a press, so that its pressed look is drawn first. A slow phone may draw that only
 * after the next press, which counts on this one: then the work doesn't wait for it.
 */
export function inNextFrame(work: () => void) {
  const run = () => {
    cancelAnimationFrame(frame);
    stopListening();
    work();
  };
  const frame = requestAnimationFrame(run);
  const stopListening = onTouch(run);
}
