import { toDarkAnimation } from '@tolvar/common-kit/animation';
import { circle, film, inks, type Keys, layer, line } from '@tolvar/common-kit/drawn-animations';

const CENTRE: [number, number] = [150, 150];

/** Appears a little too big, and settles. */
const popping = (from: number): Keys => [
  [from, [0, 0]],
  [from + 10, [110, 110]],
  [from + 16, [100, 100]],
];

const tick = layer(
  [
    line(
      [
        [112, 152],
        [138, 178],
        [190, 124],
      ],
      inks.paper,
      14,
    ),
  ],
  { scale: popping(10), anchor: CENTRE },
);
const disc = layer([circle(CENTRE, 74, inks.accent)], { scale: popping(2), anchor: CENTRE });
const halo = layer([circle(CENTRE, 104, inks.soft)], { scale: popping(0), anchor: CENTRE });

const animationObject = film({ frames: 45, size: [300, 300], layers: [tick, disc, halo] });

export const successfulOrderLottieConfig = {
  animationObject,
  animationObjectDark: toDarkAnimation(animationObject),
};
