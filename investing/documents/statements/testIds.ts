export const STATEMENTS = {
  TITLE: 'statements-title',
  SEE_ALL: 'statements-see-all',
  HEADER: 'statements-header',
  SECTION_ITEM_DOWNLOAD_ALL: 'statements-section-item-download-all',
  SECTION_HEADER_CONTAINER: 'statements-section-header-container',
  SECTION_ITEM_DOWNLOAD: 'statements-section-item-download',
  FOOTER_ACCOUNT: 'statements-footer-account',
  FOOTER_NOTIFICATION: 'statements-footer-notification',
  FOOTER_AVAILABLE: 'statements-footer-available',
} as const;
