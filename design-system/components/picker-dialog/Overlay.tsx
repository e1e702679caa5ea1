import { Backdrop, type BackdropProps } from '@tolvar/platform/backdrop';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useFernlightProvider } from '../../theme/FernlightContext';

// The frame moves with the keyboard; the dimming must still cover the window.
const SPARE = 200;

type OverlayProps = Pick<BackdropProps, 'onPress' | 'testID'> & {
  containerStyle?: StyleProp<ViewStyle>;
};

/** Dims the whole window behind a dialog. */
export function Overlay({ containerStyle, ...props }: OverlayProps) {
  const { fdsColors } = useFernlightProvider().theme;
  const { width, height } = useWindowDimensions();
  return (
    <Backdrop {...props} style={{ top: -SPARE, width, height: height + 2 * SPARE }}>
      <View style={[{ flex: 1, backgroundColor: fdsColors.overlay400 }, containerStyle]} />
    </Backdrop>
  );
}
