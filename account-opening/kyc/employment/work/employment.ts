import { type EmploymentRecord, EmploymentType, type EmploymentValues } from '@tolvar/profile';

const WITHOUT_WORK: readonly string[] = [
  EmploymentType.homemaker,
  EmploymentType.retired,
  EmploymentType.student,
  EmploymentType.unemployed,
];

export const isUnemployed = (employmentType: string) => WITHOUT_WORK.includes(employmentType);

/** With a text for whatever the client hasn't told. */
export const toEmploymentValues = (values?: EmploymentValues) => ({
  employerName: values?.employerName ?? '',
  jobTitle: values?.jobTitle ?? '',
  typeOfBusiness: values?.typeOfBusiness ?? '',
  workPhoneNumber: values?.workPhoneNumber ?? '',
  incomeSource: {
    name: values?.incomeSource?.name ?? '',
    value: values?.incomeSource?.value ?? '',
  },
});

/** Another employment starts with another employer, or source of income. */
export const getEmploymentData = (
  profile?: EmploymentRecord,
  held?: EmploymentValues,
): EmploymentValues | undefined =>
  held && held.employmentType !== profile?.employmentType ? held : profile;

/** As above, but what the client has typed and not saved yet goes before what is stored. */
export const getEmploymentDetails = (profile?: EmploymentRecord, held?: EmploymentValues) =>
  toEmploymentValues(held?.incomeSource ? held : getEmploymentData(profile, held));
