import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

export type TouchAreaProps = ComponentProps<typeof Pressable>;

type Touchable = Pick<TouchAreaProps, 'onPress' | 'accessible' | 'accessibilityRole'>;

/** A screen reader calls it a button, unless the caller has a better word or hides it. */
export const getTouchRole = ({ onPress, accessible, accessibilityRole }: Touchable) =>
  onPress && accessible !== false && !accessibilityRole ? 'button' : undefined;

/** A press target without a look of its own: no ripple, no fading. */
export const TouchArea = (props: TouchAreaProps) => (
  <Pressable role={getTouchRole(props)} {...props} />
);
