import { useId, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';

export type LineConfig = {
  lineWidth?: number;
  color?: string;
  drawCircles?: boolean;
  circleColor?: string;
  circleRadius?: number;
  drawFilled?: boolean;
  /** From 0 to 255. */
  fillAlpha?: number;
  /** From the top down: `positions` tells how far up each colour stands, from 0 to 1. */
  fillGradient?: { colors: string[]; positions: number[]; orientation: 'TOP_BOTTOM' };
};

export type ChartPoint = { x: number; y: number };
export type LineDataSet = { values: readonly ChartPoint[]; label?: string; config?: LineConfig };

export type LineChartProps = {
  data: { dataSets: readonly LineDataSet[] };
  /** How many times wider than its frame the chart is; what doesn't fit is scrolled. */
  zoom?: { scaleX: number };
  /** Room over the highest and under the lowest point, as shares of the height. */
  spaceTop?: number;
  spaceBottom?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const getMaximumPointsLength = (dataSets: readonly LineDataSet[]) =>
  Math.max(0, ...dataSets.map(({ values }) => values.length));

/** Shows at most so many points at once. */
export const getZoom = (pointsLength: number, maximumPointsOnScreen?: number) => ({
  scaleX: maximumPointsOnScreen ? Math.max(1, pointsLength / maximumPointsOnScreen) : 1,
});

export const getDefaultChartProps = () => ({ spaceTop: 0.1, spaceBottom: 0.1 });

type Frame = { width: number; height: number; spaceTop: number; spaceBottom: number };

/** Places of the points. Where all values are equal the line runs through the middle. */
export function createScale(dataSets: readonly LineDataSet[], frame: Frame) {
  const points = dataSets.flatMap(({ values }) => values);
  const range = (pick: (point: ChartPoint) => number) => {
    const numbers = points.map(pick);
    const least = numbers.reduce((a, b) => Math.min(a, b), Number.POSITIVE_INFINITY);
    const most = numbers.reduce((a, b) => Math.max(a, b), Number.NEGATIVE_INFINITY);
    return { least, size: most - least };
  };
  const across = range(({ x }) => x);
  const up = range(({ y }) => y);
  const top = frame.height * frame.spaceTop;
  const height = frame.height - top - frame.height * frame.spaceBottom;
  const share = (value: number, { least, size }: typeof up) =>
    size ? (value - least) / size : 0.5;
  return ({ x, y }: ChartPoint) => ({
    x: share(x, across) * frame.width,
    y: top + (1 - share(y, up)) * height,
  });
}

const round = (value: number) => Math.round(value * 100) / 100;

export const toPath = (places: readonly ChartPoint[]) =>
  places.map(({ x, y }, index) => `${index ? 'L' : 'M'}${round(x)} ${round(y)}`).join('');

/** Lines through points, each with the area below it. */
export function LineChart({
  data: { dataSets },
  zoom = { scaleX: 1 },
  spaceTop = 0,
  spaceBottom = 0,
  style,
  testID,
}: LineChartProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const width = size.width * zoom.scaleX;
  const { height } = size;
  const place = createScale(dataSets, { width, height, spaceTop, spaceBottom });
  const drawing = width > 0 && (
    <Svg width={width} height={height}>
      {dataSets.map((set, index) => (
        <Line
          key={`${set.label}-${index}`}
          places={set.values.map(place)}
          height={height}
          config={set.config}
        />
      ))}
    </Svg>
  );
  return (
    <View
      testID={testID}
      style={style}
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
    >
      {zoom.scaleX > 1 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {drawing}
        </ScrollView>
      ) : (
        drawing
      )}
    </View>
  );
}

type LineProps = { places: ChartPoint[]; height: number; config?: LineConfig };

function Line({ places, height, config = {} }: LineProps) {
  const gradientId = useId();
  const { color = '#000000', lineWidth = 1, circleRadius = 4, fillAlpha = 255 } = config;
  const [first, last] = [places[0], places.at(-1)];
  if (!first || !last) return null;
  const path = toPath(places);
  const { colors = [color], positions = [0] } = config.fillGradient ?? {};
  return (
    <G>
      {config.drawFilled && (
        <>
          <Defs>
            <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
              {colors.map((stop, index) => (
                <Stop key={stop} offset={1 - (positions[index] ?? 0)} stopColor={stop} />
              ))}
            </LinearGradient>
          </Defs>
          <Path
            d={`${path}L${round(last.x)} ${height}L${round(first.x)} ${height}Z`}
            fill={`url(#${gradientId})`}
            fillOpacity={fillAlpha / 255}
          />
        </>
      )}
      <Path d={path} stroke={color} strokeWidth={lineWidth} fill="none" strokeLinejoin="round" />
      {config.drawCircles &&
        places.map(({ x, y }) => (
          <Circle key={x} cx={x} cy={y} r={circleRadius} fill={config.circleColor ?? color} />
        ))}
    </G>
  );
}
