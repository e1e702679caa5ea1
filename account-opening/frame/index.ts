export { KeyboardAvoid } from './KeyboardAvoid';
export { OaaBox } from './OaaBox';
export { OaaFormBox } from './OaaFormBox';
