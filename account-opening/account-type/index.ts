export { AccountSelectionScreen } from './AccountSelectionScreen';
