export { OverModals } from './OverModals';
