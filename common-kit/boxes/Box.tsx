import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { type BoxShorthands, type LayoutProperties, takeBoxStyle } from './boxStyles';

export type BoxProps = Omit<ComponentProps<typeof View>, keyof BoxShorthands> &
  BoxShorthands &
  LayoutProperties;

/** A view that is styled by short properties, such as `mt={8}`. */
export function Box({ style, children, ...props }: BoxProps) {
  const { boxStyle, rest } = takeBoxStyle(props);
  return (
    <View {...rest} style={[boxStyle, style]}>
      {children}
    </View>
  );
}
