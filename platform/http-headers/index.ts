export { carryHeaders } from './httpHeaders';
