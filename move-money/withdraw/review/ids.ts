export const baseId = 'withdraw-review';

export const WITHDRAW_REVIEW_ID = {
  SCROLL_VIEW: `${baseId}-scroll-view`,
  TITLE: `${baseId}-title`,
  FROM_ACCOUNT: `${baseId}-from-account`,
  TO_ACCOUNT: `${baseId}-to-account`,
  BANK_NUMBER: `${baseId}-bank-number`,
  TRANSIT_NUMBER: `${baseId}-transit-number`,
  WITHDRAW_AMOUNT: `${baseId}-withdraw-amount`,
  ACCOUNT_NICKNAME: `${baseId}-account-nickname`,
  PROCESSING_TITLE: `${baseId}-processing-title`,
  PROCESSING_RANGE: `${baseId}-processing-range`,
  BUTTON_SUBMIT: `${baseId}-button-submit`,
} as const;
