export const baseId = 'portfolio-questionnaire';

export const PORTFOLIO_QUESTIONNAIRE = {
  CONTAINER: `${baseId}-container`,
  SECTION_HEADER: `${baseId}-section-header`,
  ITEM_LABEL: `${baseId}-item-label`,
  ITEM_VALUE: `${baseId}-item-value`,
  WE_RECOMMENDED_CONTAINER: `${baseId}-we-recommended-container`,
  WE_RECOMMENDED: `${baseId}-we-recommended`,
  TYPE_AND_RISK: `${baseId}-type-and-risk`,
  CONFIRM_BUTTON: `${baseId}-confirm-button`,
  CHANGE_BUTTON: `${baseId}-change-button`,
  SCROLL_DOWN_BUTTON: `${baseId}-scroll-down-button`,
} as const;

export const PORTFOLIO_INFO = {
  LABEL: `${baseId}-info-label`,
  DESCRIPTION: `${baseId}-info-description`,
  STATUS: `${baseId}-info-status`,
  PORTFOLIO_NAME_LABEL: `${baseId}-info-portfolio-name-label`,
  PORTFOLIO_NAME: `${baseId}-info-portfolio-name`,
  ACCOUNT_NAME_LABEL: `${baseId}-info-account-name-label`,
  ACCOUNT_NAME: `${baseId}-info-account-name`,
} as const;

export const ERROR_CONTAINER = {
  SCREEN_TITLE: `${baseId}-error-container-title`,
  SCREEN_DESCRIPTION: `${baseId}-error-container-description`,
  CALL_TO_EXECUTE: `${baseId}-error-container-call-to-execute`,
  ACCOUNT_QUESTIONS: `${baseId}-error-container-account-questions`,
  CALL_NUMBER: `${baseId}-error-container-call-number`,
  SCREEN_THANKS: `${baseId}-error-container-thanks`,
  OK_BUTTON: `${baseId}-error-container-ok-button`,
} as const;
