import { toResult } from '../../../forms/results';
import { useErrorTexts } from '../../../forms/useErrorTexts';
import { LOCALES } from '../../../locales/keys';
import type { FieldError } from '../../../model/fieldValidation';
import { WORD_CHARACTERS } from '../../../model/printedText';

export const NameTypes = {
  firstName: 'firstName',
  middleName: 'middleName',
  lastName: 'lastName',
} as const;
export type NameTypes = keyof typeof NameTypes;

export const NameErrors = {
  firstNameRequired: 'firstNameRequired',
  firstNameSpecialCharacters: 'firstNameSpecialCharacters',
  middleNamespecialCharacters: 'middleNamespecialCharacters',
  lastNameRequired: 'lastNameRequired',
  lastNameSpecialCharacters: 'lastNameSpecialCharacters',
} as const;
export type NameErrors = keyof typeof NameErrors;

export type NameErrorTexts = Record<NameErrors, string>;

const TEXTS = LOCALES.personal.nameReview;

export const useNameErrorsMapper = ({
  customErrors,
}: {
  customErrors?: Partial<NameErrorTexts>;
}) => ({
  nameErrorsMapping: useErrorTexts(
    {
      firstNameRequired: TEXTS.inputFirstNameError,
      firstNameSpecialCharacters: TEXTS.firstNameInvalidError,
      middleNamespecialCharacters: TEXTS.middleInvalidError,
      lastNameRequired: TEXTS.inputLastNameError,
      lastNameSpecialCharacters: TEXTS.lastInvalidError,
    },
    customErrors,
  ),
});

export const NAME_REGEX = new RegExp(`^[${WORD_CHARACTERS}]{2,50}$`);

const CODES: Record<NameTypes, { required?: NameErrors; invalid: NameErrors }> = {
  firstName: { required: 'firstNameRequired', invalid: 'firstNameSpecialCharacters' },
  middleName: { invalid: 'middleNamespecialCharacters' },
  lastName: { required: 'lastNameRequired', invalid: 'lastNameSpecialCharacters' },
};

export class NameValidator {
  private readonly values: Partial<Record<NameTypes, string | null>>;
  private readonly texts: NameErrorTexts;

  constructor(values: Partial<Record<NameTypes, string | null>>, errors: NameErrorTexts) {
    this.values = values;
    this.texts = errors;
  }

  validateName(field: NameTypes, value: string): FieldError | undefined {
    const { required, invalid } = CODES[field];
    const code = value ? !NAME_REGEX.test(value) && invalid : required;
    return code ? { code, message: this.texts[code] } : undefined;
  }

  validate() {
    const check = (field: NameTypes) => this.validateName(field, this.values[field] ?? '');
    return toResult({
      firstName: check('firstName'),
      middleName: check('middleName'),
      lastName: check('lastName'),
    });
  }
}
