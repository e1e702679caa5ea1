import { createScale, getZoom, toPath } from './LineChart';

const frame = { width: 100, height: 100, spaceTop: 0, spaceBottom: 0 };
const draw = (values: { x: number; y: number }[]) =>
  toPath(values.map(createScale([{ values }], frame)));

test('points fill the frame, with the highest at the top', () => {
  expect(
    draw([
      { x: 10, y: 5 },
      { x: 15, y: 15 },
      { x: 20, y: 10 },
    ]),
  ).toBe('M0 100L50 0L100 50');
});

test('equal values run through the middle, and so does a single one', () => {
  expect(
    draw([
      { x: 0, y: 7 },
      { x: 1, y: 7 },
    ]),
  ).toBe('M0 50L100 50');
  expect(draw([{ x: 3, y: 7 }])).toBe('M50 50');
});

test.each([
  [40, undefined, 1],
  [40, 10, 4],
  [5, 10, 1],
])('%s points, at most %s of them: %s times as wide', (points, most, scaleX) => {
  expect(getZoom(points, most)).toEqual({ scaleX });
});
