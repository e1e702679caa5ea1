/** Of all pixels; every sharp picture has some hard edges, however plain most of it is. */
const SHARPEST = 0.002;
const LEAST_CONTRAST = 24;

/** Whether even the hardest edges of the picture are soft. */
export function isBlurred(lightness: Uint8ClampedArray, width: number) {
  const counts = new Uint32Array(4 * 256);
  const at = (index: number) => lightness[index] ?? 0;
  for (let index = width; index < lightness.length - width; index += 1) {
    const around = at(index - 1) + at(index + 1) + at(index - width) + at(index + width);
    const contrast = Math.abs(4 * at(index) - around);
    counts[contrast] = (counts[contrast] ?? 0) + 1;
  }
  const hard = counts.slice(LEAST_CONTRAST).reduce((sum, count) => sum + count, 0);
  return hard < SHARPEST * lightness.length;
}
