import { MaritalStatus } from '../../../model/enumerations';

const WITH_SPOUSE: readonly unknown[] = [
  MaritalStatus.married,
  MaritalStatus.commonLaw,
  MaritalStatus.civilUnion,
];

export const hasSpouse = (status?: string | null) => WITH_SPOUSE.includes(status);
