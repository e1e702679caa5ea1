const TOLERANCE = 1e-4;

/** Whether a number stands on a step, forgiving what binary fractions add to it. */
export function isMultipleOf(value: number, step: number): boolean {
  const steps = value / step;
  return Number.isFinite(steps) && Math.abs(steps - Math.round(steps)) < TOLERANCE;
}
