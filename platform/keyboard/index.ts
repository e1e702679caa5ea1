export { dismissKeyboard, KeyboardLayer, onKeyboard, useKeyboardAnimationEvent } from './keyboard';
