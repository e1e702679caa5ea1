export const getAmountIds = (screen: string) => ({
  quickSelect: `${screen}-quick-select`,
  input: `${screen}-input`,
  description: `${screen}-amount-description`,
  quickSelectTitle: `${screen}-quick-select-title`,
});

const baseId = 'deposit-money';

export const DEPOSIT_MONEY = {
  BACK: `${baseId}-back`,
  SCROLL: `${baseId}-scroll`,
  DESCRIPTION: `${baseId}-description`,
  CONTINUE: `${baseId}-continue`,
  DEPOSIT_AMOUNT: getAmountIds(baseId),
} as const;

export const DEPOSIT_DETAILS = {
  AMOUNT: 'deposit-detail-amount-subtitle',
  CURRENCY: 'deposit-detail-amount-currency-subtitle',
} as const;
