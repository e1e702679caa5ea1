import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

type ArcProps = {
  size: number;
  /** Where it begins and ends, in degrees: 0 at the top, then clockwise. */
  angle: readonly [start: number, end: number];
  /** One for all rings, or one for each. */
  stroke: string | readonly string[];
  /** One width for each ring, the outermost first. */
  strokeWidth: number | readonly number[];
};

function getPaths({ size, angle: [start, end], strokeWidth }: ArcProps) {
  let outside = 0;
  return [strokeWidth].flat().map((width: number) => {
    const radius = size / 2 - outside - width / 2;
    outside += width;
    const at = (angle: number) => {
      const radians = ((angle - 90) * Math.PI) / 180;
      return `${size / 2 + radius * Math.cos(radians)} ${size / 2 + radius * Math.sin(radians)}`;
    };
    const isLarge = end - start > 180 ? 1 : 0;
    return { width, d: `M ${at(end)} A ${radius} ${radius} 0 ${isLarge} 0 ${at(start)}` };
  });
}

/** Part of a circle, laid over its parent. */
export function Arc(props: ArcProps) {
  const { size, stroke } = props;
  const [paths] = useState(() => getPaths(props));
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${size} ${size}`}
      style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}
    >
      {paths.map(({ d, width }, index) => (
        <Path
          key={d}
          d={d}
          fill="none"
          stroke={typeof stroke === 'string' ? stroke : stroke[index]}
          strokeWidth={width}
        />
      ))}
    </Svg>
  );
}
