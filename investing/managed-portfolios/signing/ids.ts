export const DOCUMENT_OPTIONS_ID = {
  HEADER: 'sign-ima-options-header',
  TITLE: 'sign-ima-options-title',
  SUB_TITLE: 'sign-ima-options-sub-title',
  DOCUMENT: 'sign-ima-options-document',
  SIGNED_BADGE: 'sign-ima-options-signed-badge',
  CONFLICTS_WARNING_BOX: 'sign-ima-options-conflicts-warning-box',
  CONFLICTS_WARNING_TITLE: 'sign-ima-options-conflicts-warning-title',
  CONFLICTS_WARNING_INFO: 'sign-ima-options-conflicts-warning-info',
  CTA_BUTTON: 'sign-ima-options-cta-button',
  BACK_BUTTON_MODAL: 'sign-ima-options-back-button-modal',
  CONTACT_US_MODAL: 'sign-ima-options-contact-us-modal',
} as const;

export const SIGN_DOCUMENTS_ID = {
  HEADER: 'sign-ima-documents-header',
  PAGE: 'sign-ima-documents-page',
} as const;
