const baseId = 'oaa-questionnaire-resolve-conflicts';

export const RESOLVE_CONFLICTS_ID = {
  MODAL: `${baseId}-modal`,
  CONFIRM_BUTTON: `${baseId}-confirm-button`,
  ITEM_ACCORDION: `${baseId}-item-accordion`,
  ITEM_SHORT_TEXT: `${baseId}-item-short-text`,
  ITEM_LONG_TEXT: `${baseId}-item-long-text`,
  DISCARD_DIALOG: `${baseId}-discard-dialog`,
} as const;

export const CONFLICTS_RESOLVE_WRAPPER_ID = {
  PICKER: 'oaa-questionnaire-conflicts-resolve-wrapper-picker',
} as const;
