import { useState } from 'react';
import { toResult } from '../../../forms/results';
import { useErrorTexts } from '../../../forms/useErrorTexts';
import { LOCALES } from '../../../locales/keys';
import type { FieldValidationResult } from '../../../model/fieldValidation';

export const VerificationCodeErrors = { codeRequired: 'codeRequired' } as const;

type ErrorTexts = Record<keyof typeof VerificationCodeErrors, string>;

export type VerificationCodeOptions = {
  /** The host keeps the code. */
  value: string;
  onChange: (text: string) => void;
  customErrors?: Partial<ErrorTexts>;
};

export const useVerificationCodeErrorsMapper = ({
  customErrors,
}: Pick<VerificationCodeOptions, 'customErrors'>) => ({
  errorsMapping: useErrorTexts(
    { codeRequired: LOCALES.personal.verificationCodeErrorRequired },
    customErrors,
  ),
});

export class VerificationCodeValidator {
  private readonly texts: ErrorTexts;

  constructor(errorsMapping: ErrorTexts) {
    this.texts = errorsMapping;
  }

  validate(code: string): FieldValidationResult<string> {
    return toResult({ code: code ? undefined : this.texts.codeRequired });
  }
}

export function useVerificationCodeField({
  value,
  onChange,
  customErrors,
}: VerificationCodeOptions) {
  const { errorsMapping } = useVerificationCodeErrorsMapper({ customErrors });
  const [errors, setErrors] = useState<FieldValidationResult<string>>({
    hasError: false,
    errors: {},
  });

  const validate = (code: string) => {
    const result = new VerificationCodeValidator(errorsMapping).validate(code);
    setErrors(result);
    return result;
  };

  return {
    errors,
    validateField: () => validate(value),
    handleChange: (text: string) => {
      validate(text);
      onChange(text);
    },
  };
}
