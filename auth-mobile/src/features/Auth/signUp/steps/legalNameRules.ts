import type { FormRule } from '@tolvar/common-kit/forms';
import type { TextKey } from '@tolvar/common-kit/translation';
import { TEXTS } from '../model/texts';
import { validationPatterns } from '../model/validationPatterns';

export type LegalNames = { firstName: string; lastName: string };

const minNameChars = 2;
const maxNameChars = 50;

const { errors } = TEXTS.screens.legalName;

const rulesOf = (
  field: keyof LegalNames,
  [required, min, max, wrong]: [required: TextKey, min: TextKey, max: TextKey, wrong: TextKey],
): FormRule<LegalNames>[] => {
  const read = (names: LegalNames) => names[field].trim();
  return [
    { field, test: (names) => read(names) !== '', message: required },
    { field, test: (names) => read(names).length >= minNameChars, message: min },
    { field, test: (names) => read(names).length <= maxNameChars, message: max },
    { field, test: (names) => validationPatterns.legalName.test(read(names)), message: wrong },
  ];
};

export const validationSchema = [
  ...rulesOf('firstName', [
    errors.requiredFirstName,
    errors.minFirstName,
    errors.maxFirstName,
    errors.firstNameError,
  ]),
  ...rulesOf('lastName', [
    errors.requiredLastName,
    errors.minLastName,
    errors.maxLastName,
    errors.lastNameError,
  ]),
];
