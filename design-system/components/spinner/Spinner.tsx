import { USE_NATIVE_DRIVER } from '@tolvar/platform/os';
import { useEffect, useId, useState } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Stop } from 'react-native-svg';
import { AnimatedPath } from '../../icons/animatedDrawings';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { SPINNER_COLORS, SPINNERS, type SpinnerColor, type SpinnerSize } from './spinnerLook';

export type SpinnerProps = {
  /** "indeterminate" fades towards the end of the arc. */
  type?: 'indeterminate' | 'solid';
  color?: SpinnerColor;
  size?: SpinnerSize;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const TURN = 1600;

/** For a wait of unknown length. Where the shape of what comes is known, use a `Skeleton`. */
export function Spinner({ type, color = 'green', size = 'medium', style, ...props }: SpinnerProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  const { box, drawing, strokeWidth, dash, offsets, path, gradient } = SPINNERS[size];
  const { rotateAnimationValue, strokeAnimationValue } = useSpinnerAnimation();
  // Several spinners stand in one page, where an id counts for all drawings.
  const gradientId = useId();
  const stroke = fdsColors[SPINNER_COLORS[color]];
  const rotate = rotateAnimationValue.interpolate({
    inputRange: [0, 1],
    outputRange: ['180deg', '900deg'],
  });

  return (
    <View style={{ ...centred, width: sizes[box], height: sizes[box] }}>
      <Animated.View
        style={[
          { width: drawing, height: drawing, overflow: 'hidden' },
          style,
          { transform: [{ rotate }] },
        ]}
      >
        <Svg {...props} width={drawing} height={drawing} viewBox={`0 0 ${drawing} ${drawing}`}>
          {type === 'indeterminate' && (
            <Defs>
              <LinearGradient id={gradientId} gradientUnits="userSpaceOnUse" {...gradient}>
                <Stop offset="0" stopColor={stroke} />
                <Stop offset="1" stopColor={stroke} stopOpacity="0.1" />
              </LinearGradient>
            </Defs>
          )}
          <AnimatedPath
            d={path}
            fill="none"
            stroke={type === 'indeterminate' ? `url(#${gradientId})` : stroke}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeLinejoin="miter"
            strokeDasharray={dash}
            strokeDashoffset={strokeAnimationValue.interpolate({
              inputRange: [0, 0.75, 1],
              outputRange: offsets,
            })}
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

function useSpinnerAnimation() {
  const [values] = useState(() => ({
    rotateAnimationValue: new Animated.Value(0),
    strokeAnimationValue: new Animated.Value(0),
  }));

  useEffect(() => {
    const turn = (value: Animated.Value, easing: (t: number) => number, useNativeDriver: boolean) =>
      Animated.loop(
        Animated.timing(value, {
          toValue: 1,
          duration: TURN,
          easing,
          useNativeDriver,
          isInteraction: false,
        }),
      );
    const loops = [
      turn(values.rotateAnimationValue, Easing.linear, USE_NATIVE_DRIVER),
      // A drawing's own properties are out of the native driver's reach.
      turn(values.strokeAnimationValue, Easing.inOut(Easing.ease), false),
    ];
    for (const loop of loops) loop.start();
    return () => {
      for (const loop of loops) loop.stop();
    };
  }, [values]);

  return values;
}
