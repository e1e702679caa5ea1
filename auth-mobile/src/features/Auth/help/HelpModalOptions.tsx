import { Box, useAppTheme, useSafeBoxInsets } from '@tolvar/common-kit';
import { Modal, type StyleProp, type ViewStyle } from 'react-native';
import { Help } from './Help';

type HelpModalOptionsProps = {
  isVisible?: boolean;
  onClose: () => void;
  modalStyle?: StyleProp<ViewStyle>;
};

/** The help for a menu, which has no stack to open it in. */
export function HelpModalOptions({
  isVisible = false,
  onClose,
  modalStyle,
}: HelpModalOptionsProps) {
  const { background } = useAppTheme().colors;
  const { top, bottom } = useSafeBoxInsets();
  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      presentationStyle="fullScreen"
      style={modalStyle}
    >
      <Box flex={1} bg={background} pt={top} pb={bottom}>
        <Help onClose={onClose} />
      </Box>
    </Modal>
  );
}
