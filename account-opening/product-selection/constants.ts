import type { IllustrationName } from '@tolvar/common-kit/illustrations';
import { LOCALES } from '../locales/keys';
import { type AccountProductType, accountProductType } from '../model';

export const baseLocale = LOCALES.accountDetails.productSelection;

export const analyticsParams = { subcategory: '' };

export const PRODUCT_LOGO: Record<AccountProductType, IllustrationName> = {
  [accountProductType.SD]: 'selfDirectedLogo',
  [accountProductType.SORV]: 'sorvestLogo',
};

export const PRODUCT_SELECTION_SCREEN_ID = {
  HEADER: 'oaa-product-selection-screen-header',
  SCROLL_VIEW: 'oaa-product-selection-screen-scroll-view',
  TITLE: 'oaa-product-selection-screen-title',
  SUBTITLE: 'oaa-product-selection-screen-subtitle',
  OPTION_ITEM: 'oaa-product-selection-screen-option-item',
  NOT_SURE_WHICH_TO_CHOOSE: 'oaa-product-selection-screen-not-sure-which-to-choose',
  SUPPORT_OPTION_CONTAINER: 'oaa-product-selection-screen-support-option-container',
  SUPPORT_OPTION: 'oaa-product-selection-screen-support-option',
} as const;

export const PRODUCT_SELECTION_DRAWER_ID = {
  SCROLL_VIEW: 'oaa-product-selection-drawer-scroll-view',
  TITLE: 'oaa-product-selection-drawer-title',
  SUBTITLE: 'oaa-product-selection-drawer-subtitle',
  DESCRIPTION: 'oaa-product-selection-drawer-description',
  LEARN_ABOUT: 'oaa-product-selection-drawer-learn-about',
  CTA: 'oaa-product-selection-drawer-cta',
} as const;
