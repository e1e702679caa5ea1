export const baseId = 'withdraw-amount';

export const WITHDRAW_AMOUNT_ID = {
  SCROLL_VIEW: `${baseId}-scroll-view`,
  TITLE: `${baseId}-title`,
  ERROR_MESSAGE: `${baseId}-error-message`,
  BUTTON_NEXT: `${baseId}-button-next`,
} as const;
