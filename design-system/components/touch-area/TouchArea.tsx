import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type TouchAreaProps = ComponentProps<typeof Pressable>;

/** A press target without a look of its own: no ripple, no fading. */
export const TouchArea = (props: TouchAreaProps) => <Pressable {...props} />;
