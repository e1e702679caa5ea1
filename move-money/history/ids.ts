const baseId = 'money-history';

export const MONEY_HISTORY = {
  BASE: baseId,
  HEADER: `${baseId}-header`,
  DESCRIPTION: `${baseId}-description`,
  LINK: `${baseId}-link`,
  CHIP_GROUP: `${baseId}-chip-group`,
  REFRESH_CONTROL: `${baseId}-refresh-control`,
  ACCOUNT_SELECTOR: `${baseId}-account-selector`,
  LOADING_VIEW: `${baseId}-loading-view`,
  DEPOSIT_PERIOD: `${baseId}-deposit-period`,
  DEPOSIT_PERIOD_PICKER: `${baseId}-deposit-period-picker`,
  PLACEHOLDER_ICON: `${baseId}-placeholder-icon`,
  PLACEHOLDER_TITLE: `${baseId}-placeholder-title`,
  DEPOSIT_TRANSACTION_ACTIVITIES: `${baseId}-deposit-transaction-activities`,
} as const;

const depositId = 'deposit-history';

export const DEPOSIT_HISTORY = {
  CARD: {
    card: `${depositId}-card-options-card`,
    title: `${depositId}-card-options-card-title`,
    subtitle: `${depositId}-card-options-card-subtitle`,
  },
  FOOTER: `${depositId}-card-options-card-footer`,
  ACCOUNT: `${depositId}-card-options-card-account`,
  STATUS: {
    completed: `${depositId}-card-right-completed-status`,
    inProgress: `${depositId}-card-right-in-progress-status`,
    inReview: `${depositId}-card-right-in-review-status`,
    cancelled: `${depositId}-card-right-cancelled-status`,
    failed: `${depositId}-card-right-failed-status`,
  },
} as const;

const planId = 'pad-history-item';

export const PAD_HISTORY_ITEM = {
  CARD: { card: `${planId}-card`, title: `${planId}-date` },
  AMOUNT: `${planId}-amount`,
  FREQUENCY: `${planId}-frequency`,
  ACCOUNT: `${planId}-account`,
  STATUS: `${planId}-status`,
} as const;
