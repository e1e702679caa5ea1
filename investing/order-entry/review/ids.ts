export const baseId = 'order-entry-review';

export const ORDER_ENTRY_REVIEW_ID = {
  SCROLL_VIEW: 'order-entry-review-scroll-view',
  ORDER_LABEL: 'order-entry-review-order',
  DURATION: 'order-entry-review-duration',
  DURATION_PICKER: 'order-entry-review-duration-picker',
  ORDER_DURATION_INFO: 'order-entry-review-order-duration-info',
  FROM_ACCOUNT: 'order-entry-review-from-account',
  ORDER_ACCOUNT: 'order-entry-review-order-account',
  HIGHLIGHTED_ERROR_TITLE: 'order-entry-review-highlighted-title',
  HIGHLIGHTED_ERROR: 'order-entry-review-highlighted-error',
  UNCONFIRMED: 'order-entry-review-unconfirmed',
  TRADING_OPTIONS: 'order-entry-review-trading-options',
  SUBMIT_ORDER_BUTTON: 'order-entry-review-submit-order',
  SUBMIT_CHANGES_BUTTON: 'order-entry-review-submit-changes',
} as const;

export const ORDER_CALCULATIONS_ID = {
  TOTAL_QUANTITY: 'order-calculations-order-total-quantity',
  TOTAL_QUANTITY_VALUE: 'order-calculations-order-total-quantity-value',
  TOTAL_QUANTITY_SHARES: 'order-calculations-order-total-quantity-shares',
  DOLLAR_AMOUNT: 'order-calculations-order-dollar-amount',
  DOLLAR_AMOUNT_VALUE: 'order-calculations-order-dollar-amount-value',
  ORDER_COST: 'order-calculations-cost',
  ORDER_COST_VALUE: 'order-calculations-order-cost-value',
  CURRENCY_CODE: 'order-calculations-cost-currency-code',
  COST_FORMULA: 'order-calculations-cost-formula',
  ORDER_COMMISSION: 'order-calculations-commission',
  ORDER_COMMISSION_VALUE: 'order-calculations-commission-value',
  COMMISSION_CURRENCY_CODE: 'order-calculations-commission-currency-code',
} as const;
