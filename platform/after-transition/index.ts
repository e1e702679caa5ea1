const AT_MOST = 500;
const FRAME = 16;

const waiting = new Set<() => void>();
let isMoving = false;

/** The navigator says when a screen begins and ends to move. */
export function setTransitionRunning(isRunning: boolean) {
  isMoving = isRunning;
  if (!isRunning) for (const run of [...waiting]) run();
}

/** Runs once nothing moves any more, but soon in any case: an endless spinner never holds it up. */
export function afterTransition(task: () => void) {
  const run = () => {
    cancel();
    task();
  };
  const cancel = () => {
    waiting.delete(run);
    clearTimeout(timer);
  };
  const timer = setTimeout(run, isMoving ? AT_MOST : FRAME);
  if (isMoving) waiting.add(run);
  return cancel;
}
