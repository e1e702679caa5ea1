import { EmploymentType } from '../../../model/enumerations';

/** Who works for an employer or a firm of their own. */
export const isEmployed = (type?: string | null) =>
  type === EmploymentType.employed || type === EmploymentType.selfEmployed;
