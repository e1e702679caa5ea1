import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Label } from './styles';

export type FieldLabelProps = {
  label?: string;
  /** Draws a label of its own in place of `label`. */
  renderLabel?: () => ReactNode;
  labelStyle?: StyleProp<TextStyle>;
};

/** What a screen reader says of a field that is pressed to choose: its label, then what it shows. */
export const getSpokenField = (label?: string, shown?: string) =>
  [label, shown].filter(Boolean).join(', ') || undefined;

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
