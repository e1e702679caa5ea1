import { LINKS } from '@tolvar/common-kit/links';

/** Public pages that explain taxes and money. Reserved names, until the firm gives its own. */
export const EXTERNAL_RESOURCE_LINKS = {
  financialResourcesLinkAgency: 'https://consumer-agency.example/',
  financialResourcesLinkCalculator: 'https://money-education.example/calculators/debt-or-invest',
  financialResourcesLinkPlanManage: 'https://money-education.example/plan-and-manage/debt',
  taxOecd: 'https://tax-cooperation.example/identification-numbers',
  taxResidentOfCanadaLink: 'https://revenue-agency.example/residency-status',
} as const;

/** On the firm's web site: who else takes part in the client's accounts. */
export const ADDITIONAL_PARTICIPANTS_LINK = '/clients/en/my_accounts/manage_participants.aspx';

export const TRUSTED_CONTACT_PERSON_FORM_LINK = LINKS.trustedContactFormUrl;
