import { countries } from '@tolvar/design-system/countries';
import type { TinRequirementEnum } from '../model/enumerations';

/** The firm calls a few countries by other names than the app does. */
const FIRM_NAMES: Record<string, string> = {
  cd: 'Democratic Republic of the Congo',
  cg: 'Republic of the Congo',
  ci: 'Ivory Coast',
  mo: 'Macau',
  ps: 'Palestine',
  sz: 'Swaziland',
};

const TIN_REQUIREMENTS: Record<string, TinRequirementEnum> = {
  ae: 'NotRequired',
  gb: 'DifferentRequirements',
};

export const Countries = Array.from(countries.values(), ({ id, name }) => ({
  code: id.toUpperCase(),
  name: FIRM_NAMES[id] ?? name,
  active: true,
  tinRequirement: TIN_REQUIREMENTS[id] ?? 'Required',
}));
