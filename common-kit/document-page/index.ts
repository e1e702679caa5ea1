export {
  DocumentPage,
  type DocumentPageProps,
  type DocumentStatus,
  type ScrollPosition,
} from './DocumentPage';
