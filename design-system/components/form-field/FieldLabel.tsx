import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Label } from './styles';

export type FieldLabelProps = {
  label?: string;
  /** Draws a label of its own in place of `label`. */
  renderLabel?: () => ReactNode;
  labelStyle?: StyleProp<TextStyle>;
};

export function FieldLabel({
  label,
  renderLabel,
  labelStyle,
  ...ids
}: FieldLabelProps & { testID?: string }) {
  if (renderLabel) return renderLabel();
  if (!label) return null;
  return (
    <Label style={labelStyle} {...ids}>
      {label}
    </Label>
  );
}
