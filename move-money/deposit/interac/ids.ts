const confirmation = 'e-transfer-confirmation';

export const E_TRANSFER_CONFIRMATION = {
  HEADER: `${confirmation}-header`,
  SCROLL: `${confirmation}-scroll`,
  LOADING: confirmation,
  DESCRIPTION: `${confirmation}-description`,
  ACCOUNT: `${confirmation}-account-label`,
  AMOUNT: `${confirmation}-amount-label`,
  PROCESSING: `${confirmation}-processing-value`,
  PROCESSING_DESCRIPTION: `${confirmation}-processing-description`,
  AGREEMENTS: `${confirmation}-agreements`,
  CONFIRM: `${confirmation}-confirm`,
  DIALOG: `${confirmation}-dialog`,
  ERROR: `${confirmation}-error-dialog`,
} as const;

const status = 'e-transfer-status';

export const E_TRANSFER_STATUS_ID = {
  HEADER: `${status}-header`,
  OPEN_MENU: `${status}-open-menu`,
  MENU_OPTION: `${status}-menu-option`,
  ICON: `${status}-icon`,
  TITLE: `${status}-title`,
  DESCRIPTION: `${status}-description`,
  OPEN_BANK: `${status}-open-bank`,
  CANCEL: `${status}-cancel`,
  CANCEL_DIALOG: `${status}-cancel-deposit-dialog`,
  IN_REVIEW: `${status}-transaction-in-review-dialog`,
  ERROR: `${status}-error-dialog`,
} as const;
