const baseId = 'deposit-money';

export const DEPOSIT_MONEY = {
  BACK: `${baseId}-back`,
  SCROLL: `${baseId}-scroll`,
  DESCRIPTION: `${baseId}-description`,
  CONTINUE: `${baseId}-continue`,
  DEPOSIT_AMOUNT: {
    quickSelect: `${baseId}-quick-select`,
    input: `${baseId}-input`,
    description: `${baseId}-amount-description`,
    quickSelectTitle: `${baseId}-quick-select-title`,
  },
} as const;

export const DEPOSIT_DETAILS = {
  AMOUNT: 'deposit-detail-amount-subtitle',
  CURRENCY: 'deposit-detail-amount-currency-subtitle',
} as const;
