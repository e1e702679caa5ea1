export { KeyboardAvoid, useKeyboardAvoid } from './KeyboardAvoid';
export { OaaBox, type OaaBoxProps } from './OaaBox';
export { OaaFormBox, type OaaFormBoxProps } from './OaaFormBox';
export { FORM_BOX_ID } from './useOaaBox';
