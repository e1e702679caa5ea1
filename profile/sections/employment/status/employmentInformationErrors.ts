import { toResult } from '../../../forms/results';
import { useErrorTexts } from '../../../forms/useErrorTexts';
import { LOCALES } from '../../../locales/keys';
import type { EmploymentValues } from '../../../model/employment';
import { FIRM_CHARACTERS, WORD_CHARACTERS } from '../../../model/printedText';
import { trimObject } from '../../../utils/trimObject';

export const EmploymentInformationErrors = {
  employerNameRequired: 'employerNameRequired',
  employerNameInvalid: 'employerNameInvalid',
  employerNameMaxLength: 'employerNameMaxLength',
  jobTitleRequired: 'jobTitleRequired',
  typeOfBusinessRequired: 'typeOfBusinessRequired',
  incomeSourceNameRequired: 'incomeSourceNameRequired',
  incomeSourceValueRequired: 'incomeSourceValueRequired',
  incomeSourceValueValid: 'incomeSourceValueValid',
} as const;

export type EmploymentInformationErrorTexts = Record<
  keyof typeof EmploymentInformationErrors,
  string
>;

const TEXTS = LOCALES.employment.status.errors;

export const useEmploymentInformationErrorsMapper = ({
  customErrors,
}: {
  customErrors?: Partial<EmploymentInformationErrorTexts>;
}) => ({
  errorsMapping: useErrorTexts(
    {
      employerNameRequired: TEXTS.employerNameRequired,
      employerNameInvalid: TEXTS.employerNameInvalid,
      employerNameMaxLength: TEXTS.employerNameMaxLength,
      jobTitleRequired: TEXTS.jobTitleRequired,
      typeOfBusinessRequired: TEXTS.typeOfBusinessRequired,
      incomeSourceNameRequired: TEXTS.incomeSourceNameRequired,
      incomeSourceValueRequired: TEXTS.incomeSourceValueRequired,
      incomeSourceValueValid: TEXTS.incomeSourceValueValid,
    },
    customErrors,
  ),
});

/** The source of income that comes with the client's own words. */
export const OTHER = 'Other';

export const COMPANY_NAME = new RegExp(`^[${FIRM_CHARACTERS}]*$`);
const OWN_WORDS = new RegExp(`^[${WORD_CHARACTERS}]*$`);
const TOO_LONG = 60;

abstract class EmploymentValidator {
  protected readonly texts: EmploymentInformationErrorTexts;

  constructor(errorsMapping: EmploymentInformationErrorTexts) {
    this.texts = errorsMapping;
  }
}

export class EmployerInformationValidator extends EmploymentValidator {
  validate(values: EmploymentValues) {
    const { employerName, jobTitle, typeOfBusiness } = trimObject(values);
    return toResult<string>({
      employerName: this.checkName(employerName),
      jobTitle: jobTitle ? undefined : this.texts.jobTitleRequired,
      typeOfBusiness: typeOfBusiness ? undefined : this.texts.typeOfBusinessRequired,
    });
  }

  private checkName(name?: string | null) {
    if (!name) return this.texts.employerNameRequired;
    if (!COMPANY_NAME.test(name)) return this.texts.employerNameInvalid;
    return name.length < TOO_LONG ? undefined : this.texts.employerNameMaxLength;
  }
}

export class UnemployerInformationValidator extends EmploymentValidator {
  validate(values: EmploymentValues) {
    const name = trimObject(values).incomeSource?.name;
    return toResult<string>({
      incomeSourceName: name ? undefined : this.texts.incomeSourceNameRequired,
      incomeSourceValue: this.checkOwnWords(values.incomeSource),
    });
  }

  private checkOwnWords(source: EmploymentValues['incomeSource']) {
    if (source?.name === OTHER && !source.value) return this.texts.incomeSourceValueRequired;
    return OWN_WORDS.test(source?.value ?? '') ? undefined : this.texts.incomeSourceValueValid;
  }
}
