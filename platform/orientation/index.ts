export { lockToPortrait, unlockOrientation } from './orientation';
