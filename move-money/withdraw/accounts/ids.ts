export const baseId = 'withdraw-accounts';

export const WITHDRAW_ID = {
  SCROLL_VIEW: `${baseId}-scroll-view`,
  TITLE: `${baseId}-title`,
  BUTTON_NEXT: `${baseId}-button-next`,
} as const;

export const ACCOUNT_SELECTOR_ID = {
  BASE: 'account-selector',
  LABEL: 'account-selector-label',
  PLEASE_SELECT: 'account-selector-please-select',
  VALUE: 'account-selector-value',
} as const;
