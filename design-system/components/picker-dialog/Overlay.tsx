import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { TouchArea, type TouchAreaProps } from '../touch-area/TouchArea';

// The frame moves with the keyboard; the dimming must still cover the window.
const SPARE = 200;

type OverlayProps = Omit<TouchAreaProps, 'style' | 'children'> & {
  containerStyle?: StyleProp<ViewStyle>;
};

/** Dims the whole window behind a dialog. */
export function Overlay({ containerStyle, ...props }: OverlayProps) {
  const { fdsColors } = useFernlightProvider().theme;
  const { width, height } = useWindowDimensions();
  return (
    <TouchArea
      accessible={false}
      tabIndex={-1}
      {...props}
      style={{
        position: 'absolute',
        top: -SPARE,
        left: 0,
        width,
        height: height + 2 * SPARE,
        // A browser puts the focus of a new window here, and would draw a frame round the screen.
        outlineStyle: 'solid',
        outlineWidth: 0,
      }}
    >
      <View style={[{ flex: 1, backgroundColor: fdsColors.overlay400 }, containerStyle]} />
    </TouchArea>
  );
}
