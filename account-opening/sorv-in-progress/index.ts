export { SorvAlreadyInProgress } from './SorvAlreadyInProgress';
