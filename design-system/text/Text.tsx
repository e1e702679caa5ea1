import { type ComponentProps, type ComponentRef, use } from 'react';
// biome-ignore lint/style/noRestrictedImports: everybody else's texts and inputs are made of these.
import { Text as NativeText, TextInput as NativeTextInput } from 'react-native';
import { FittingText } from './FittingText';
import { TitleContext } from './TitleContext';

export type TextProps = ComponentProps<typeof NativeText>;
export type TextInputProps = ComponentProps<typeof NativeTextInput>;
export type TextInputHandle = ComponentRef<typeof NativeTextInput>;

const isTitle = ({ role, accessibilityRole }: TextProps) =>
  role === 'heading' || accessibilityRole === 'header';

// Amounts and forms are laid out for one text size, so the phone's own setting never enlarges them.
export function Text({ style, ...props }: TextProps) {
  const Line = props.adjustsFontSizeToFit ? FittingText : NativeText;
  return (
    <Line
      ref={isTitle(props) ? use(TitleContext) : undefined}
      allowFontScaling={false}
      {...props}
      style={props.ellipsizeMode === 'clip' ? [style, clipped] : style}
    />
  );
}

// A browser ends every line that it cuts with an ellipsis.
const clipped: object = { textOverflow: 'clip' };

// A browser takes the alignment from the style alone.
export const TextInput = ({ style, textAlign, ...props }: TextInputProps) => (
  <NativeTextInput
    allowFontScaling={false}
    textAlign={textAlign}
    {...props}
    style={textAlign ? [style, { textAlign }] : style}
  />
);
