export const CONFLICT_DIALOG_ID = {
  TITLE: 'oaa-questionnaire-conflict-dialog-conflict-title',
  SHORT_TEXT: 'oaa-questionnaire-conflict-dialog-conflict-short-text',
  BUTTON: 'oaa-questionnaire-conflict-dialog-button',
} as const;

export const CONFLICT_CTA_BUTTON_ID = {
  BUTTON: 'oaa-questionnaire-conflict-cta-button',
} as const;
