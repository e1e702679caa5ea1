/** A window over the app, with the properties of React Native's `Modal`. */
export { ModalWindow } from './ModalWindow';
