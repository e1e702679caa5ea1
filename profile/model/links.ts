/** Public pages that explain taxes and money. Reserved names, until the firm gives its own. */
export const EXTERNAL_RESOURCE_LINKS = {
  financialResourcesLinkAgency: 'https://consumer-agency.example/',
  financialResourcesLinkCalculator: 'https://money-education.example/calculators/debt-or-invest',
  financialResourcesLinkPlanManage: 'https://money-education.example/plan-and-manage/debt',
  taxOecd: 'https://tax-cooperation.example/identification-numbers',
  taxResidentOfCanadaLink: 'https://revenue-agency.example/residency-status',
} as const;
