import { useId, useState } from 'react';
import { Animated, type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { useSkeletonContext } from './SkeletonGroup';

export type SkeletonProps = {
  shape?: 'rectangle' | 'circle';
  width?: DimensionValue;
  height?: number;
  radius?: number;
  foregroundOpacity?: number;
  backgroundOpacity?: number;
  style?: StyleProp<ViewStyle>;
};

/** A grey shape in the place of something that loads; inside a group a light sweeps over it. */
export function Skeleton({
  shape = 'rectangle',
  width = '100%',
  height,
  radius = 0,
  foregroundOpacity,
  backgroundOpacity,
  style,
}: SkeletonProps) {
  const { fdsColors } = useFernlightProvider().theme;
  const group = useSkeletonContext();
  const gradient = useId();
  const [measured, setMeasured] = useState(0);
  const isCircle = shape === 'circle';
  const middle = foregroundOpacity ?? group?.foregroundOpacity ?? 0.6;
  const outside = backgroundOpacity ?? group?.backgroundOpacity ?? 1;
  const backgroundColor = group?.backgroundColor ?? fdsColors.body400;
  const stops = [
    { offset: '0', stopColor: backgroundColor, stopOpacity: outside },
    { offset: '0.5', stopColor: group?.foregroundColor ?? backgroundColor, stopOpacity: middle },
    { offset: '1', stopColor: backgroundColor, stopOpacity: outside },
  ];
  const solid = { flex: 1, backgroundColor, opacity: outside };

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      style={[
        {
          width: isCircle ? 2 * radius : width,
          height: isCircle ? 2 * radius : height,
          borderRadius: radius,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {group && measured > 0 ? (
        // The band with a plain stretch on either side, all as wide as the shape.
        <Animated.View
          style={{
            flexDirection: 'row',
            width: 3 * measured,
            height: '100%',
            marginLeft: -measured,
            transform: [
              {
                translateX: group.animatedValue.interpolate({
                  inputRange: [-1, 2],
                  outputRange: [-measured, measured],
                }),
              },
            ],
          }}
        >
          <View style={solid} />
          <Svg width={measured} height="100%">
            <Defs>
              <LinearGradient id={gradient} x1="0" x2="1" y1="0" y2="0">
                {stops.map((stop) => (
                  <Stop key={stop.offset} {...stop} />
                ))}
              </LinearGradient>
            </Defs>
            <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
          </Svg>
          <View style={solid} />
        </Animated.View>
      ) : (
        <View style={solid} />
      )}
    </View>
  );
}
