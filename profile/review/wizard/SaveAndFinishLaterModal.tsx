import { COMMON } from '@tolvar/common-kit/translation';
import { Modal, Typography } from '@tolvar/design-system';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../locales/keys';

type Props = {
  isVisible: boolean;
  description?: string;
  isLoading?: boolean;
  onClose: () => void;
  onSaveForLater: () => void;
  onContinueEditing: () => void;
  modalStyle?: StyleProp<ViewStyle>;
};

const TEXTS = COMMON.saveAndFinishLaterModal;

/** Tells a client who wants to leave that nothing is lost. */
export const SaveAndFinishLaterModal = ({
  isVisible,
  description = t(TEXTS.description),
  isLoading = false,
  onClose,
  onSaveForLater,
  onContinueEditing,
  modalStyle,
}: Props) => (
  <Modal
    isModalOpen={isVisible}
    onRequestClose={onClose}
    animatedHeader={false}
    headerProps={{
      topBarTitle: t(TEXTS.title),
      trailingIconProps: { iconName: 'clear', onPress: onClose },
    }}
    renderBody={() => <Typography>{description}</Typography>}
    footerProps={{
      firstButtonProps: {
        title: t(TEXTS.saveForLater),
        onPress: onSaveForLater,
        isLoading,
        testID: 'save-for-later-button',
      },
      secondButtonProps: {
        variant: 'Secondary',
        title: t(TEXTS.continueEditing),
        onPress: onContinueEditing,
        isLoading,
        testID: 'continue-button',
      },
    }}
    style={modalStyle}
  />
);
