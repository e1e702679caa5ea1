/** Around a modal screen: its insets count from its own top, not from the window's. */
export { ModalInsets } from './ModalInsets';
