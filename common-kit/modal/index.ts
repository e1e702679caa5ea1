export { belowStatusBar, ModalSpacing, NAVIGATION_MODAL_TOP_OFFSET } from './constants';
export { IconButton, type IconButtonProps } from './IconButton';
export { ModalContainer } from './ModalContainer';
export { ModalFooter } from './ModalFooter';
export { ModalHeader } from './ModalHeader';
export { ModalScrollScreen } from './ModalScrollScreen';
export { ModalSectionListScreen } from './ModalSectionListScreen';
export { NavigationHeader } from './NavigationHeader';
export { PreventNavigationBackAction } from './PreventNavigationBackAction';
