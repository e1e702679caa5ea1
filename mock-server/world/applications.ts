import { atEastern, type Calendar } from './calendar.ts';
import { id } from './ids.ts';
import type { User } from './user.ts';

type Application = {
  number: number;
  type: 'application' | 'questionnaire';
  applicationType?: string;
  source: string;
  productType: string;
  daysAgo: number;
};

const APPLICATIONS: Application[] = [
  {
    number: 9,
    type: 'application',
    applicationType: 'rrsp',
    source: 'tolvar_mobile',
    productType: 'sd',
    daysAgo: 3,
  },
  {
    number: 17,
    type: 'application',
    applicationType: 'tfsa',
    source: 'tolvar_mobile',
    productType: 'sd',
    daysAgo: 2,
  },
  {
    number: 18,
    type: 'application',
    applicationType: 'sorv_lira',
    source: 'customer_portal',
    productType: 'sorv',
    daysAgo: 4,
  },
  { number: 19, type: 'questionnaire', source: 'tolvar_mobile', productType: 'sorv', daysAgo: 1 },
  {
    number: 32,
    type: 'application',
    applicationType: 'tfsa',
    source: 'tolvar_mobile',
    productType: 'sd',
    daysAgo: 2,
  },
];

/** What a client has asked for and the firm has not opened yet. */
export const applicationsOf = ({ row }: User, calendar: Calendar) =>
  APPLICATIONS.filter(({ number }) => row.applications?.includes(number)).map(
    ({ number, type, applicationType, source, productType, daysAgo }) => ({
      id: id(number),
      type,
      applicationType,
      source,
      sourceType: source,
      productType,
      date: atEastern(calendar.back(daysAgo)),
    }),
  );
