import { LOCALES, t } from '../locales/keys';
import { IdVerificationState } from './IdVerificationState';

/** What the chosen document is called. Its caller observes the state. */
export const getDocumentLabel = () => t(LOCALES.documentLabel[IdVerificationState.selectedPhotoId]);
