import { LOCALES } from '../locales/keys';

export const baseLocale = LOCALES.modals.sorvAlreadyInProgress;

export const SORV_ALREADY_IN_PROGRESS = {
  MODAL: 'sorv-already-in-progress-modal',
  BUTTON: 'sorv-already-in-progress-finish-button',
  CANCEL_BUTTON: 'sorv-already-in-progress-discard-button',
  DESCRIPTION: 'sorv-already-in-progress-description',
  DIALOG: 'sorv-already-in-progress-dialog',
} as const;
