import { LOCALES } from '../../locales/keys';

export const baseLocale = LOCALES.accountDetails.identityVerificationChoice;

const screenId = 'oaa-identity-verification-choice-screen';
const optionId = `${screenId}-option-item`;

export const IDENTITY_VERIFICATION_CHOICE_SCREEN_ID = {
  HEADER: `${screenId}-header`,
  TITLE: `${screenId}-title`,
  MESSAGE: `${screenId}-message`,
  SCROLL_VIEW: `${screenId}-scroll-view`,
  OPTION_ITEM: optionId,
  OPTION_ITEM_IDENTITY_DARK_ICON: `${optionId}-identity-dark-icon`,
  OPTION_ITEM_IDENTITY_LIGHT_ICON: `${optionId}-identity-light-icon`,
  OPTION_ITEM_SKIP_DARK_ICON: `${optionId}-skip-dark-icon`,
  OPTION_ITEM_SKIP_LIGHT_ICON: `${optionId}-skip-light-icon`,
} as const;
