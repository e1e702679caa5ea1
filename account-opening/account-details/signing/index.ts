export { ESignDocumentsScreen } from './ESignDocumentsScreen';
export { ESignScreen } from './ESignScreen';
export { IMASignDocumentsScreen } from './IMASignDocumentsScreen';
