export { uploadDocument } from './uploadDocument';
