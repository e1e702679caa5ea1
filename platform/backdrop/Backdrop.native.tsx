import { Pressable, StyleSheet } from 'react-native';
import type { BackdropProps } from '.';

export const Backdrop = ({ style, ...props }: BackdropProps) => (
  <Pressable accessible={false} {...props} style={[StyleSheet.absoluteFill, style]} />
);
