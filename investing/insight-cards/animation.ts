import { toDarkAnimation } from '@tolvar/common-kit/animation';
import { area, film, inks, type Keys, layer } from '@tolvar/common-kit/drawn-animations';

type Point = [x: number, y: number];

/** A star of four rays. */
const star = ([x, y]: Point, ray: number) => {
  const waist = ray / 4;
  return area(
    [
      [x, y - ray],
      [x + waist, y - waist],
      [x + ray, y],
      [x + waist, y + waist],
      [x, y + ray],
      [x - waist, y + waist],
      [x - ray, y],
      [x - waist, y - waist],
    ],
    inks.accent,
  );
};

/** Shrinks and comes back, so that the picture is whole before and after. */
const twinkling = (from: number): Keys => [
  [from, [100, 100]],
  [from + 8, [20, 20]],
  [from + 18, [115, 115]],
  [from + 24, [100, 100]],
];

const STARS: [centre: Point, ray: number, from: number][] = [
  [[100, 130], 80, 0],
  [[186, 62], 44, 8],
  [[196, 182], 30, 14],
];

const sourceLight = film({
  frames: 42,
  size: [240, 240],
  layers: STARS.map(([centre, ray, from]) =>
    layer([star(centre, ray)], { scale: twinkling(from), anchor: centre }),
  ),
});

const lottieGenAI = { sourceLight, sourceDark: toDarkAnimation(sourceLight) };

export const getLottieGenAI = () => lottieGenAI;
