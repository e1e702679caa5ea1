export const TAX_SLIPS_ID = {
  HEADER: 'tax-slips-id-header',
  BANNER_CONTAINER: 'tax-slips-id-banner-container',
  BANNER_ICON: 'tax-slips-id-banner-icon',
  BANNER_TITLE: 'tax-slips-id-banner-title',
  BANNER_MESSAGE: 'tax-slips-id-banner-message',
  BANNER_CLOSE: 'tax-slips-id-banner-close',
  SECTION_ITEM_CONTAINER: 'tax-slips-id-section-item-container',
  SECTION_ITEM_PREVIEW: 'tax-slips-id-section-item-preview',
  SECTION_ITEM_TEXT: 'tax-slips-id-section-item-text',
  SECTION_ITEM_DOWNLOAD: 'tax-slips-id-section-item-download',
  SECTION_ITEM_DOWNLOAD_ALL: 'tax-slips-id-section-item-download-all',
  SECTION_HEADER_CONTAINER: 'tax-slips-id-section-header-container',
  FOOTER_ACCOUNT: 'tax-slips-id-footer-account',
  FOOTER_NOTIFICATION: 'tax-slips-id-footer-notification',
  FOOTER_AVAILABLE: 'tax-slips-id-footer-available',
} as const;

export const TAX_SLIPS_BUBBLE_ID = {
  TITLE: 'tax-slips-bubble-title',
  SEE_ALL: 'tax-slips-bubble-see-all',
  DOWNLOAD_ALL: 'tax-slips-bubble-section-item-download-all',
} as const;
