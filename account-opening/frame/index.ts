export { KeyboardAvoid } from './KeyboardAvoid';
export { OaaBox, type OaaBoxProps } from './OaaBox';
export { OaaFormBox, type OaaFormBoxProps } from './OaaFormBox';
