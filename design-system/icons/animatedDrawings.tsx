import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { Circle } from 'react-native-svg';

type Animatable<Props> = Props & { collapsable?: boolean };

// Animation marks its parts for the phone; a browser complains about the mark on a drawing.
const PlainCircle = ({ collapsable: _, ...props }: Animatable<ComponentProps<typeof Circle>>) => (
  <Circle {...props} />
);

export const AnimatedCircle = Animated.createAnimatedComponent(PlainCircle);
