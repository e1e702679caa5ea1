export { ProductSelectionScreen } from './ProductSelectionScreen';
