import { getStaticTestIdProps, getTouchRole, Reach } from '@tolvar/design-system';
import { inNextFrame } from '@tolvar/platform/next-frame';
import type { ComponentProps, ComponentRef, Ref } from 'react';
import { type AccessibilityRole, type Role, TouchableOpacity, type View } from 'react-native';
import { type BoxShorthands, type LayoutProperties, takeBoxStyle } from './boxStyles';

export type TouchableBoxProps = Omit<
  ComponentProps<typeof TouchableOpacity>,
  // A browser hears of a state by `aria-checked` and its like alone.
  keyof BoxShorthands | 'ref' | 'role' | 'accessibilityState'
> &
  BoxShorthands &
  LayoutProperties & {
    ref?: Ref<ComponentRef<typeof View>>;
    role?: Extract<Role, AccessibilityRole>;
    /** For what is drawn smaller than a finger, as links are: takes presses around it, too, and no room for it. */
    reachesOut?: boolean;
  };

export function TouchableBox({
  style,
  testID,
  onPress,
  role,
  accessibilityRole = role,
  reachesOut = accessibilityRole === 'link',
  children,
  ...props
}: TouchableBoxProps) {
  const { boxStyle, rest } = takeBoxStyle(props);
  const isControl = (onPress || rest.onLongPress) && rest.accessible !== false;
  return (
    <TouchableOpacity
      {...(testID ? getStaticTestIdProps(testID) : undefined)}
      // On a phone, this touchable passes on no `role`.
      accessibilityRole={accessibilityRole ?? getTouchRole({ ...rest, onPress })}
      focusable={!!isControl}
      {...rest}
      onPress={(event) => inNextFrame(() => onPress?.(event))}
      style={[boxStyle, style]}
    >
      {reachesOut && !rest.disabled && <Reach />}
      {children}
    </TouchableOpacity>
  );
}
