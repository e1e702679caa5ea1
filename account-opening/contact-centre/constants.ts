export const baseLocale = 'investingOaa:contactCentre';

/** What the sheet offers. */
export const OaaContactCenterVariant = {
  Text: 'text',
  UnavailableText: 'unavailableText',
  UnavailableCall: 'unavailableCall',
} as const;

export type ContactCenterVariant =
  (typeof OaaContactCenterVariant)[keyof typeof OaaContactCenterVariant];

export const CONTACT_CENTER_ID = {
  DRAWER: 'contact-center-drawer',
  DRAWER_FOOTER_CONTAINER: 'contact-center-drawer-footer-container',
  DRAWER_FOOTER_BUTTON: 'contact-center-drawer-footer-button',
  ALTERNATIVE_CONTACT_SECTION_CONTAINER: 'contact-center-alternative-contact-section-container',
  ALTERNATIVE_CONTACT_SECTION_EMAIL_BUTTON:
    'contact-center-alternative-contact-section-email-button',
  ALTERNATIVE_CONTACT_SECTION_HELP_CENTER_BUTTON:
    'contact-center-alternative-contact-section-help-center-button',
  TEXT_US_SECTION_CONTAINER: 'contact-center-text-us-section-container',
  TEXT_US_SECTION_TITLE: 'contact-center-text-us-section-title',
  TEXT_US_SECTION_BUTTON: 'contact-center-text-us-section-button',
  TEXT_US_SECTION_LINK: 'contact-center-text-us-section-link',
  WORKING_HOURS_SECTION_CONTAINER: 'contact-center-working-hours-section-container',
  WORKING_HOURS_SECTION_CONTENT_CONTAINER: 'contact-center-working-hours-section-content-container',
  WORKING_HOURS_SECTION_TITLE: 'contact-center-working-hours-section-title',
  WORKING_HOURS_LABEL: 'contact-center-working-hours-label',
} as const;
