import { momentET } from '@tolvar/common-kit';

/** Whole years until the client is that old. Only the years count, not the day of birth. */
export function getYearsLeft(dateOfBirth?: unknown, retirementAge?: unknown) {
  if (typeof dateOfBirth !== 'string' || typeof retirementAge !== 'number') return null;
  const birth = momentET(dateOfBirth);
  if (!birth.isValid()) return null;
  const retirement = birth.startOf('year').add(retirementAge, 'years');
  const now = momentET();
  if (!retirement.isValid() || !retirement.isAfter(now)) return null;
  return Math.max(0, retirement.year() - now.year());
}

export const validateRetirementDate = (dateOfBirth?: unknown, retirementAge?: unknown) =>
  Boolean(getYearsLeft(dateOfBirth, retirementAge));

/** "1 year", "5 years". */
export const toDeclineYearWord = (count: number, plural: string, singular: string) =>
  `${count} ${count > 1 ? plural : singular}`;
