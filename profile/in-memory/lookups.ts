import { toRows } from './toRows.ts';

export const StreetTypes = toRows([
  [' ', ' '],
  ['AVE', 'Avenue'],
  ['CTR', 'Centre'],
  ['CRT', 'Court'],
  ['CRES', 'Crescent'],
  ['DR', 'Drive'],
  ['LN', 'Lane'],
  ['RD', 'Road'],
  ['ST', 'Street'],
  ['BLVD', 'Boulevard'],
]);

export const StreetDirections = toRows([
  [' ', 'Unknown', false],
  ['N', 'North'],
  ['S', 'South'],
  ['E', 'East'],
  ['W', 'West'],
  ['NE', 'North-East'],
  ['NW', 'North-West'],
  ['SE', 'South-East'],
  ['SW', 'South-West'],
]);

export const MaritalStatuses = toRows([
  ['U', 'Unknown', false],
  ['S', 'Single'],
  ['M', 'Married'],
  ['CF', 'Common-Law'],
  ['D', 'Divorced'],
  ['SV', 'Widowed'],
  ['CV', 'Civil Union'],
  ['SP', 'Separated'],
]);

export const InternationalPhoneReasons = toRows([
  ['NotInCanada', "I don't live in Canada"],
  ['CheaperPlan', 'My international phone plan is cheaper'],
  ['WorkPhoneNumber', 'I use an international number for work'],
  ['RecentlyMoved', 'I just recently moved to Canada'],
  ['Other', 'Other reason'],
]);

export const EmploymentTypes = toRows([
  ['2', 'Employed'],
  ['5', 'Homemaker'],
  ['7', 'Retired'],
  ['3', 'Self-Employed'],
  ['4', 'Student'],
  ['6', 'Unemployed'],
  ['1', 'Unknown', false],
]);

export const BusinessTypes = toRows([
  ['2', 'Agriculture'],
  ['3', 'Construction'],
  ['4', 'Educational services'],
  ['5', 'Financial Services'],
  ['7', 'Health and Social Services'],
  ['1', 'Hospitality Industry'],
  ['20', 'Inactive', false],
  ['9', 'Management of companies'],
  ['10', 'Manufacturing'],
  ['12', 'Professional Services'],
  ['13', 'Public administration'],
  ['8', 'Recreational Services'],
  ['6', 'Resources Industries'],
  ['17', 'Transport and warehousing'],
  ['0', 'Unknown', false],
  ['19', 'Utilities'],
  ['11', 'Other services'],
]);

export const InsiderRoles = toRows([
  ['ReportingInsider', 'Reporting Insider'],
  ['SignificantShareholder', 'Significant Shareholder'],
]);

export const JobTitles = [
  'Accountant',
  'Administrative assistant',
  'Architect',
  'Bookkeeper',
  'Carpenter',
  'Chef',
  'Civil engineer',
  'Construction manager',
  'Customer service representative',
  'Dentist',
  'Driver',
  'Electrician',
  'Executive assistant',
  'Financial analyst',
  'Graphic designer',
  'Human resources manager',
  'Interior designer',
  'Journalist',
  'Lawyer',
  'Marketing manager',
  'Mechanic',
  'Nurse',
  'Office manager',
  'Pharmacist',
  'Photographer',
  'Physician',
  'Plumber',
  'Product designer',
  'Project manager',
  'Research & development manager',
  'Sales manager',
  'Sales representative',
  'Software developer',
  'Teacher',
  'Veterinarian',
  'Web designer',
].map((title) => ({ title }));
