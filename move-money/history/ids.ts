import { getDetailIds } from '../components/detailIds';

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

const detailId = 'deposit-history-detail';

export const DEPOSIT_HISTORY_DETAIL = {
  BASE: detailId,
  MESSAGE: `${detailId}-message`,
  DESCRIPTION: `${detailId}-description`,
  OK: `${detailId}-ok-button`,
  CONTINUE: `${detailId}-continue-button`,
  CANCEL: `${detailId}-cancel-button`,
  CANCEL_DIALOG: `${detailId}-cancel-deposit-dialog`,
  ERROR_DIALOG: `${detailId}-error-dialog`,
  ACCOUNT: { ...getDetailIds(`${detailId}-account`), subName: `${detailId}-account-sub-name` },
  DEBIT_CARD: {
    ...getDetailIds(`${detailId}-debit-card`),
    number: `${detailId}-debit-card-number`,
    expiryDate: `${detailId}-debit-card-expiry-date`,
  },
  METHOD: getDetailIds(`${detailId}-method`),
  BANK: getDetailIds(`${detailId}-bank`),
  DATE: getDetailIds(`${detailId}-date`),
  AMOUNT: { ...getDetailIds(`${detailId}-amount`), currency: `${detailId}-amount-currency` },
} as const;

const planDetailId = 'pad-deposit-history-detail';

export const TEST_IDS = {
  HEADER: `${planDetailId}-header`,
  MESSAGE: `${planDetailId}-message`,
  OK: `${planDetailId}-ok-button`,
  CANCEL: `${planDetailId}-cancel-button`,
  LOADING: `${planDetailId}-loading`,
  CONFIRMATION: `${planDetailId}-confirmation`,
  ERROR_DIALOG: `${planDetailId}-error-dialog`,
  TO_ACCOUNT: getDetailIds(`${planDetailId}-to-account`),
  FROM_ACCOUNT: getDetailIds(`${planDetailId}-from-account`),
  AMOUNT: getDetailIds(`${planDetailId}-amount`),
  FREQUENCY: getDetailIds(`${planDetailId}-frequency`),
  START_DATE: getDetailIds(`${planDetailId}-start-date`),
  END_DATE: getDetailIds(`${planDetailId}-end-date`),
  REFERENCE_NUMBER: getDetailIds(`${planDetailId}-reference-number`),
} as const;
