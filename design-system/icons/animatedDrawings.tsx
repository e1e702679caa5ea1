import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { Circle, Path } from 'react-native-svg';

type Animatable<Props> = Props & { collapsable?: boolean };

// Animation marks its parts for the phone; a browser complains about the mark on a drawing.
const PlainCircle = ({ collapsable: _, ...props }: Animatable<ComponentProps<typeof Circle>>) => (
  <Circle {...props} />
);
const PlainPath = ({ collapsable: _, ...props }: Animatable<ComponentProps<typeof Path>>) => (
  <Path {...props} />
);

export const AnimatedCircle = Animated.createAnimatedComponent(PlainCircle);
export const AnimatedPath = Animated.createAnimatedComponent(PlainPath);
