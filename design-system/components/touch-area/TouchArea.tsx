import type { ComponentProps } from 'react';
import { Pressable, View, type ViewStyle } from 'react-native';

// A browser hears of a state by `aria-checked` and its like alone.
export type TouchAreaProps = Omit<ComponentProps<typeof Pressable>, 'accessibilityState'> & {
  /**
   * For what is drawn smaller than a finger: takes presses around it, too, and no room for it.
   * While it is disabled, it leaves them to its neighbours.
   */
  reachesOut?: boolean;
};

type Touchable = Pick<TouchAreaProps, 'onPress' | 'accessible' | 'accessibilityRole'>;

/** A screen reader calls it a button, unless the caller has a better word or hides it. */
export const getTouchRole = ({ onPress, accessible, accessibilityRole }: Touchable) =>
  onPress && accessible !== false && !accessibilityRole ? 'button' : undefined;

const FINGER = 44;

// A browser knows no `hitSlop`, but a press on a child outside its parent counts everywhere.
const reachStyle: ViewStyle = {
  position: 'absolute',
  left: '50%',
  top: '50%',
  width: '100%',
  height: '100%',
  minWidth: FINGER,
  minHeight: FINGER,
  transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
};

/** Inside a press target that is drawn smaller than a finger: takes presses around it. */
export const Reach = () => <View style={reachStyle} />;

/** A press target without a look of its own: no ripple, no fading. */
export function TouchArea({ reachesOut = false, children, ...props }: TouchAreaProps) {
  if (!reachesOut) {
    return (
      <Pressable role={getTouchRole(props)} {...props}>
        {children}
      </Pressable>
    );
  }
  return (
    <Pressable role={getTouchRole(props)} {...props}>
      {(state) => (
        <>
          {!props.disabled && <Reach />}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}
