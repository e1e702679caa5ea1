export { belowStatusBar, ModalSpacing, NAVIGATION_MODAL_TOP_OFFSET } from './constants';
export { IconButton, type IconButtonProps } from './IconButton';
export { ModalContainer, type ModalContainerProps } from './ModalContainer';
export { ModalFooter } from './ModalFooter';
export { ModalHeader, type ModalHeaderProps } from './ModalHeader';
export { ModalScrollScreen, type ModalScrollScreenProps } from './ModalScrollScreen';
export { ModalSectionListScreen, type ModalSectionListScreenProps } from './ModalSectionListScreen';
export { NavigationHeader, type NavigationHeaderProps } from './NavigationHeader';
export { PreventNavigationBackAction } from './PreventNavigationBackAction';
