/**
 * Runs each step so many milliseconds after the one before; the result stops it. Timers wait in place
 * of the animations, whose delays a phone with reduced motion leaves out.
 */
export function runInTurn(...steps: [wait: number, run: () => void][]) {
  let at = 0;
  const timers = steps.map(([wait, run]) => {
    at += wait;
    return setTimeout(run, at);
  });
  return () => timers.forEach(clearTimeout);
}
