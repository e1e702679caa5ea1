export { lockToPortrait } from './orientation';
