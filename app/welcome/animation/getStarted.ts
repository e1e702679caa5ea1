import { toDarkAnimation } from '@tolvar/common-kit/animation';
import { area, circle, film, inks, type Keys, layer } from '@tolvar/common-kit/drawn-animations';

const FRAMES = 240;

/** There and back again, so that the end meets the beginning. */
const drift = (x: number, y: number): Keys => [
  [0, [0, 0]],
  [FRAMES / 2, [x, y]],
  [FRAMES, [0, 0]],
];

const sun = layer([circle([285, 210], 34, inks.warm)], { place: drift(-14, -26) });
// Pale, since the green button lies on it.
const near = layer(
  [
    area(
      [
        [-60, 460],
        [70, 372],
        [180, 420],
        [320, 300],
        [460, 360],
        [460, 640],
        [-60, 640],
      ],
      inks.soft,
      44,
    ),
  ],
  { place: drift(18, 6) },
);
const middle = layer(
  [
    area(
      [
        [-60, 420],
        [60, 300],
        [170, 350],
        [270, 250],
        [460, 330],
        [460, 640],
        [-60, 640],
      ],
      inks.accent,
      44,
    ),
  ],
  { place: drift(-22, 8) },
);
const far = layer(
  [
    area(
      [
        [-60, 330],
        [90, 250],
        [200, 300],
        [340, 190],
        [460, 250],
        [460, 640],
        [-60, 640],
      ],
      inks.background,
      44,
    ),
  ],
  { place: drift(14, -8) },
);

export const getStartedLight = film({
  frames: FRAMES,
  size: [390, 560],
  layers: [near, middle, sun, far],
});
export const getStartedDark = toDarkAnimation(getStartedLight);
