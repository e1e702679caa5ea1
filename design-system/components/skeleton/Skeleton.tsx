import { useId, useState } from 'react';
import { Animated, type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { useSkeletonContext } from './SkeletonGroup';

type SkeletonProps = {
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
  // The band is as wide as the shape, with a plain stretch of that width on either side.
  const stops = [
    { offset: 1 / 3, stopColor: backgroundColor, stopOpacity: outside },
    { offset: 1 / 2, stopColor: group?.foregroundColor ?? backgroundColor, stopOpacity: middle },
    { offset: 2 / 3, stopColor: backgroundColor, stopOpacity: outside },
  ];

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
        <Animated.View
          style={{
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
          <Svg width="100%" height="100%">
            <Defs>
              <LinearGradient id={gradient} x1="0" x2="1" y1="0" y2="0">
                {stops.map((stop) => (
                  <Stop key={stop.offset} {...stop} />
                ))}
              </LinearGradient>
            </Defs>
            <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
          </Svg>
        </Animated.View>
      ) : (
        <View style={{ flex: 1, backgroundColor, opacity: outside }} />
      )}
    </View>
  );
}
