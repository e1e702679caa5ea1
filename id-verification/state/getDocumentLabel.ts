import { translate } from '@tolvar/common-kit/translation';
import { LOCALES } from '../locales/keys';
import { IdVerificationState } from './IdVerificationState';

/** What the chosen document is called. Its caller observes the state. */
export const getDocumentLabel = () =>
  translate(LOCALES.documentLabel[IdVerificationState.selectedPhotoId]);
