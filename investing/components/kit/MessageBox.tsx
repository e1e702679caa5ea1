import { getBoxStyles } from '@tolvar/common-kit';
import { type MessageBoxProps, MessageBox as PlainMessageBox } from '@tolvar/design-system';

type BoxStyles = Parameters<typeof getBoxStyles>[0];

/** A message box that takes the spacing of a box. */
export function MessageBox({ style, ...props }: MessageBoxProps & BoxStyles) {
  return <PlainMessageBox {...props} style={[getBoxStyles(props).box, style]} />;
}
